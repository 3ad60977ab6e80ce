/*
 * Builds the hammock and fills its pouches from the trip's record. PutIn makes the cloth, the
 * pouches and the animator, SeatBots puts in the bots, and InitPouches or InitPouchesInstantly
 * writes the numbers. Seating should come before numbering, as Number colours a pouch only if it
 * holds a bot by then. A tap runs ShowTheBots, which lowers the hammock, lets the bots look out
 * and tucks it back.
 */
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.Look.Screens;
using Corvanta.MissionArea.SpotTheBot;
using static Corvanta.Dovodizudud.Hammock.HammockAudioHandler;

namespace Corvanta.Dovodizudud.Hammock;

/// <summary>A row of numbered pouches that shows how many bots of this trip are found. Tapped, it lets them look out.</summary>
public sealed partial class HammockController : InteractableObject
{
    const string TuckOut = "Hammock_TuckOut";
    const string TuckIn = "Hammock_TuckIn";
    const float Away = 4;
    const float Lowered = -1.6f;

    /// <summary>
    /// The height tells the state: 4 is away, 0 is the resting place, and -1.6 is lowered so that
    /// the bots can look out.
    /// </summary>
    static readonly StateChart chart = StateChart
        .Of(
            new KeyedClip("Away").Y((0, Away)),
            new KeyedClip("HammockPopIn").Y((0, Away), (0.5f, 0, Ease.OutBack)),
            new KeyedClip("HammockTap").Y((0, 0), (0.1f, -0.2f), (0.25f, 0)),
            new KeyedClip(TuckOut).Y((0.45f, Lowered, Ease.OutBack)),
            new KeyedClip(TuckIn).Y((0.4f, 0))
        )
        .Triggered(new KeyedClip("PopOut").Y((0.4f, Away, Ease.InBack)));

    /// <summary>
    /// Set while a tap or an arrival is being played; a tap that comes meanwhile is dropped.
    /// </summary>
    bool isBusy;

    HammockController() => Draggable = false;

    public required VariableSettings VariableSettings { get; init; }

    /// <summary>From left to right.</summary>
    public required List<Pouch> Pouches { get; init; }

    public required Animator Animator { get; init; }

    public static HammockController PutIn(StageObject parent, int size, VariableSettings settings)
    {
        var cloth = new StageObject("Cloth", parent);
        var back = new StageObject("Back", cloth);
        var places = Enumerable
            .Range(0, size)
            .Select(i => new Vector2(i.CenterAlign(size) * HammockParts.Spacing, 0))
            .ToList();
        places.ForEach(place => back.PutSprite("Cloth", HammockParts.Cloth, place, 0));
        // One rope at each end: with six pouches, 3 spacings less 0.1 from the middle.
        foreach (var side in (int[])[-1, 1])
            back.PutSprite("Rope", HammockParts.Rope, new(side * (size * HammockParts.Spacing / 2 - 0.1f), 0.45f), 0);
        var pouches = places.ConvertAll(place => Pouch.PutIn(cloth, place));
        DrawOrder.Shift(cloth, settings.hammockSo);
        // Back lies inside cloth and has been shifted with it, so its shift comes to hammockSo
        // less hammockBackSo.
        DrawOrder.Shift(back, -settings.hammockBackSo);
        cloth.Add(new BoxCollider { Size = new(size * HammockParts.Spacing, 1.7f), Offset = new(0, -0.2f) });
        return cloth.Add(
            new HammockController
            {
                VariableSettings = settings,
                Pouches = pouches,
                Animator = cloth.Add(new Animator(chart)),
            }
        );
    }

    public static int GetTotalBotsCollected() => Trip.Pouch.Count;

    /// <summary>Seats the bots of the record: puzzle bots where they sat before, the others from the left.</summary>
    public void SeatBots()
    {
        var puzzleBots = Trip
            .Pouch.CollectedScatterBotsData.Where(kind => kind.BotTypeVal == ScatterbotType.Puzzle)
            .Sum(kind => kind.Count);
        // Puzzle bots go first, so that the others cannot take their places. With three bots, one
        // of them a puzzle bot saved at index 1, that one sits at 1 and the others fill 0 and 2.
        // An index outside the row, or a pouch already taken, falls back to the first free one.
        for (var count = 1; count <= puzzleBots; count++)
            Seat(
                Pouches.ElementAtOrDefault(Settings.GetInt(PuzzleKey(count))) is { Bot: null } own ? own : FirstFree,
                isPuzzleBot: true
            );
        for (var count = puzzleBots; count < GetTotalBotsCollected(); count++)
            Seat(FirstFree, isPuzzleBot: false);
    }

    public Beat ShowHammock() => Animator.Play("HammockPopIn");

    public Beat HideHammock() => Animator.Fire("PopOut");

    public Story InitPouches()
    {
        for (var i = 0; i < Pouches.Count; i++)
        {
            Clips.NumberAppear.Play();
            Pouch.GetNumberClip(i + 1).Sound.Play();
            Number(i);
            // Only the last pouch scales its number, to close the count.
            if (i == Pouches.Count - 1)
                Pouches[i].NumberScale(VariableSettings);
            yield return Wait.Seconds(VariableSettings.delayBetweenInitPouch);
        }
    }

    public void InitPouchesInstantly()
    {
        for (var i = 0; i < Pouches.Count; i++)
            Number(i);
    }

    protected override void OnStartPointerDown()
    {
        if (!isBusy)
            StartRoutine(ShowTheBots());
    }

    /// <summary>
    /// Null when the row is full. Seat then does nothing, so surplus bots are left out.
    /// </summary>
    Pouch? FirstFree => Pouches.Find(pouch => pouch.Bot == null);

    List<Pouch> Filled => Pouches.FindAll(pouch => pouch.Bot != null);

    // Brothers and sisters share the device, and not the hammock.
    static string PuzzleKey(int count) => $"PuzzleBotIndex{count}_{DataSystem.ChildId}";

    void Seat(Pouch? pouch, bool isPuzzleBot)
    {
        pouch?.PutFigure(isPuzzleBot);
        pouch?.UpdateBotSpriteOrder(
            isPuzzleBot ? VariableSettings.pouchBotSoOnPuzzleBotInit : VariableSettings.pouchBotSoOnBotInit
        );
    }

    void Number(int index)
    {
        // Indexes start at 0 and the shown numbers at 1. The initial colour is set first, so that
        // SetColor has the last word on a filled pouch.
        var pouch = Pouches[index];
        (pouch.Text.Text, pouch.Text.Colour) = ($"{index + 1}", VariableSettings.InitialNumberColor);
        if (pouch.Bot != null)
            pouch.SetColor(VariableSettings);
    }

    /// <summary>
    /// Away means back up to the resting height, which is the clip TuckIn; TuckOut lowers the
    /// hammock.
    /// </summary>
    Beat Tuck(bool away)
    {
        (away ? Clips.TuckIn : Clips.TuckOut).Play();
        return Animator.Play(away ? TuckIn : TuckOut);
    }

    Story ShowTheBots()
    {
        isBusy = true;
        Clips.Tap.Play();
        yield return Animator.Play("HammockTap");
        yield return Tuck(away: false);
        if (Filled.Count > 0)
            Clips.Hammock_Peeking_Bots.Play();
        Filled.ForEach(pouch => pouch.BotLookSide());
        // While one of these two Spot the Bot sounds is playing, the hammock's own clip is left
        // out, and the bots go down again without that wait.
        if (!SpotTheBotAudioDB.NAME.Edge1.IsPlaying() && !SpotTheBotAudioDB.NAME.Edge2.IsPlaying())
            yield return Clips.HammockTap.Play();
        Filled.ForEach(pouch => pouch.BotPopDown());
        yield return Tuck(away: true);
        isBusy = false;
    }
}
