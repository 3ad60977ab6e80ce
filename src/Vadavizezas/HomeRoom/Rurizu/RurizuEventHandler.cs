using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Dovodizudud.Homeroom.Rurizu;

/// <summary>Now and then Rurizu is hiding when the child comes in. Robin helps, and in the end it comes out anyway.</summary>
public sealed class RurizuEventHandler(HomeRoomBindings room) : Component
{
    const float SecondsToTheHint = 2;
    const float SecondsOfGlide = 1;

    static readonly AudioDB<HRRurizuAudioDB.AudioClip> noises = new();
    static readonly SoundTable lines = SoundTable.Named(nameof(RurizuEventHandler));

    bool? shouldShow;
    HiddenRurizu? rurizu;
    Actor? robin;
    bool isFound;

    public static Asset[] Needs => [noises, lines, Look.Cast.Rurizu.Front];

    /// <summary>Decided once for a visit.</summary>
    public bool ShouldShowRurizuEvent =>
        shouldShow ??= IsAllowedToday && room.settings.GetPercentChanceOfRurizuEventS > RandomGenerator.Range(0, 100);

    public bool IsRurizuEventRunning { get; private set; }

    public RurizuEventType Hiding { get; private set; } = RurizuEventType.None;

    bool IsAllowedToday =>
        room.settings.GetAllowRurizuToAppearOnSameDay || !Store.Load<RurizuSaveData>().WasOnDayOf(Clock.Now);

    RurizuEvent Place => RurizuEvent.All[(int)Hiding];

    public void InitializeRurizuEvent()
    {
        Hiding = room.settings.GetForceRurizuEvent is var forced and not RurizuEventType.None ? forced : AnotherPlace();
        Object.Put("Rurizu's noises", new AudioTool.AudioHandler(noises));
        rurizu = HiddenRurizu.PutIn(room.Room, Hiding);
        robin = room.robinHandler.robinAnimator.Object.Need<Actor>();
        room.cameraController.Frame(Place.CameraPosition, Place.CameraSize);
    }

    public Story HandleRurizuEvent(Action? finished = null)
    {
        IsRurizuEventRunning = true;
        yield return Wait.For(Search());
        InputController.DisableInput();
        room.Voice.Hush();
        Array.ForEach(Place.audios, noise => noise.FadeOut(0.5f));

        yield return Wait.For(rurizu!.ComeOut(isFound));
        var line = lines[$"rurizuEvents[{(int)Hiding}].{(isFound ? "timeline" : "failTimeline")}"];
        yield return rurizu.Object.Add(new SoundSource()).Play(line);
        yield return Wait.All(rurizu.HopAway(), room.cameraController.FocusOnHomeroom(SecondsOfGlide));
        rurizu.Object.Destroy();
        robin!.Gaze = default;

        var record = Store.Load<RurizuSaveData>();
        record.NoteEnd(Clock.Now);
        Store.Save(record);
        IsRurizuEventRunning = false;
        finished?.Invoke();
    }

    protected override void Update()
    {
        if (rurizu.IsAlive())
            robin!.LookAt(rurizu.Object.Position.AsVector2());
    }

    static RurizuEventType AnotherPlace()
    {
        var record = Store.Load<RurizuSaveData>();
        record.LastSelectedEvent = Enumerable
            .Range(0, RurizuEvent.All.Count)
            .Except([record.LastSelectedEvent])
            .ToList()
            .Random();
        Store.Save(record);
        return (RurizuEventType)record.LastSelectedEvent;
    }

    Story Search()
    {
        var isUnderTheRug = Hiding == RurizuEventType.HideUnderCarpet;
        var shelter = isUnderTheRug ? room.Rug.Need<RoomInteractable>() : room.robinHandler.tableInteractable;
        var hand = FUEHand.Create(room.Room);
        hand.Speaks = false;
        var found = Wait.Until(() => isFound);
        RurizuInputHandler.OnRurizuTapped += Find;
        // "Tap there", says Robin, and a child taps the desk, or the rug beside the bump.
        if (isUnderTheRug || Hiding == RurizuEventType.HideBehindDesk)
            shelter.OnTap += Find;
        try
        {
            InputController.EnableInput();
            yield return Wait.Any(found, Wait.Seconds(SecondsToTheHint));
            if (found.IsOver)
                yield break;
            rurizu!.Object.Add(Cue.Hint());
            yield return Wait.Any(found, room.robinHandler.SayDialogue(Place.RobinDialogue));
            // The child has its time from his last word on.
            var end = Wait.Any(found, Wait.Seconds(room.settings.RurizuTimeOut));
            yield return Wait.Any(end, Wait.Seconds(Patience.Thinking));
            // Whoever runs about is in plain sight, and gone before the hand is there.
            if (!end.IsOver && Hiding != RurizuEventType.RunAround)
                hand.Tap(rurizu);
            yield return end;
        }
        finally
        {
            hand.Hide();
            RurizuInputHandler.OnRurizuTapped -= Find;
            shelter.OnTap -= Find;
        }
    }

    void Find() => isFound = true;
}
