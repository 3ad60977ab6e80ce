using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.Zadarid;

/// <summary>
/// Comes down after a level, lets its stars fly to their places, and waits for the child to choose:
/// <c>var board = Put("Score", new ScoreBoard(levels)); yield return board.Choice;</c>
/// </summary>
/// <param name="levels">How many the game has.</param>
public sealed class ScoreBoard(int levels) : Component
{
    const int MostStars = 3;
    const float StarsApart = 270;
    const float FlightSeconds = 0.7f;

    static readonly SoundClip[] chimes =
    [
        SoundClip.At("Effects/star.ogg"),
        SoundClip.At("Effects/star-2.ogg"),
        SoundClip.At("Effects/star-3.ogg"),
    ];

    readonly SoundSource sound = new() { Group = Mixer.Effects };
    readonly List<Button> buttons = [];
    NoticeCard card = null!;

    public static Asset[] Needs => [Widget.Kit, BackstageScenery.Sheet, .. chimes];

    /// <summary>Until the child has pressed a button.</summary>
    public Beat Choice => card.Answer;

    /// <summary>The level to be played next; none if the child has had enough.</summary>
    public int? Next { get; private set; }

    /// <summary>One for having played to the end, two from 41 in a hundred right, three from 71.</summary>
    public static int CalculateStars(int wrong, int questions) =>
        wrong >= questions ? 1
        : (questions - wrong) * 100 / questions is var share && share > 70 ? 3
        : share > 40 ? 2
        : 1;

    protected override void OnCreated()
    {
        Object.Add(sound);
        card = NoticeCard.Blank(Object, $"{Constants.CURRENT_LEVEL}", 760);
        for (var star = 0; star < MostStars; star++)
            card.Card.PutPaper("Star_Holder", BackstageScenery.PaleStar, PlaceOf(star)).ScaleTo(1.25f);
        Offer(Sign.Home, -1, Colour.Plum, null);
        Offer(Sign.Again, 0, Colour.Marigold, Constants.CURRENT_LEVEL);
        if (Constants.CURRENT_LEVEL < levels)
            Offer(Sign.Next, 1, Colour.Coral, Constants.CURRENT_LEVEL + 1);
        buttons[0].TakesEscape = true;
        buttons[^1].Object.Need<Cue>().Role = CueRole.Wanted;
    }

    protected override void OnFirstFrame() =>
        StartRoutine(Count(CalculateStars(Constants.WRONG_ANSWER, Constants.NO_OF_CHALLENGES_IN_LEVEL)));

    static Vector2 PlaceOf(int star) => new((star - 1) * StarsApart, star == 1 ? 80 : 40);

    Story Count(int stars)
    {
        yield return Wait.Seconds(0.6f);
        for (var star = 0; star < stars; star++)
        {
            var flying = card.Card.PutPaper("Star", BackstageScenery.LitStar, new(0, -Screen.Height));
            flying.Object.LocalAngle = -200;
            flying.TurnTo(0, FlightSeconds);
            flying.ScaleTo(1.25f, FlightSeconds);
            yield return flying.MoveTo(PlaceOf(star), FlightSeconds, local: true).Eased(Ease.OutBack);
            sound.Overlay(chimes[star]);
            flying.PunchScale(0.2f, 0.4f, vibrato: 3);
        }
        foreach (var button in buttons)
            button.Interactable = true;
    }

    void Offer(Sprite sign, int place, string colour, int? level)
    {
        var button = card.Card.PutRoundButton(sign, new(place * StarsApart, -215), colour, radius: 90);
        button.Interactable = false;
        button.Clicked.Add(() =>
        {
            Next = level;
            Constants.CURRENT_LEVEL = level ?? Constants.CURRENT_LEVEL;
            card.Close();
        });
        buttons.Add(button);
    }
}
