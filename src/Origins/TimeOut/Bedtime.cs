using Corvanta.Look.Screens;
using Corvanta.Platform.TransitionBetOriginAndVadavizeza;

namespace Corvanta.Zadarid.TimeOut;

/// <summary>Night falls on the room. Pellix is tired, says goodbye and goes to sleep, and the child leaves him to it.</summary>
public sealed class Bedtime : Component
{
    const float Size = 2.1f;
    const float Below = -13;
    const float Standing = -4.6f;
    const float SecondsOfSleep = 7;
    const float NightSeconds = 1.2f;
    const float MusicAtNight = 0.2f;

    static readonly Vector2[] starHooks = [new(330, 0), new(700, -170), new(1690, -90)];
    static readonly SoundTable lines = SoundTable.Named("PellixTimeOut");

    readonly List<Canvas> buttons = Find.All<Canvas>().FindAll(canvas => canvas.Object.Scene == Scenes.Active);
    readonly Actor pellix = new(Pellix.Front) { Order = 2 };
    readonly SoundSource voice = new();
    readonly SpriteRenderer night = new(CoverParts.Middle) { Colour = (Rgba)Colour.Ink with { A = 0.82f } };

    public static Template Template { get; } =
        new(
            "TimeOut_CurtainDown",
            made => made.Add(new Bedtime()),
            [Pellix.Front, BedtimeScenery.DuskSheet, lines, .. PaperCover.Needs]
        );

    /// <param name="isAsleep">The child has had its evening today, and finds him in his dreams.</param>
    public void Begin(bool isAsleep) => StartRoutine(SayGoodNight(isAsleep));

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { SortingLayer = new("Guidance", 800) });
        Object.Add(voice);
        // All others have gone to bed, too.
        Object.Add(new BoxCollider { Size = new(100, 100) });
        buttons.ForEach(canvas => canvas.TakesInput = false);
        Object.Put("Night", night, Screen.Spot(0, -Screen.Height));
        Object.Put("Pellix", pellix.SpeaksAs("Pellix"), new Vector2(0, Below)).Sized(Size);
        foreach (var music in Find.All<SoundSource>().Where(source => source.Group == Mixer.Music))
            music.FadeTo(MusicAtNight * music.Volume, NightSeconds);
    }

    protected override void Update()
    {
        foreach (var other in Ducking.Speaking.Where(other => other != voice))
            other.Stop();
    }

    Story SayGoodNight(bool isAsleep)
    {
        if (isAsleep)
            pellix.Play("sleep");
        HangUp(BedtimeScenery.Moon, new(1450, 0));
        foreach (var hook in starHooks)
            HangUp(BedtimeScenery.Star, hook);
        yield return Wait.All(
            night.MoveYTo(Screen.Spot(0, 0).Y, NightSeconds).Eased(Ease.OutCubic),
            pellix.MoveYTo(Standing, 0.7f).Eased(Ease.OutBack)
        );
        buttons.ForEach(canvas => canvas.OrNone()?.Object.IsOn = false);
        if (!isAsleep)
        {
            yield return voice.Play(lines["pellixTimeOutSFX[0]"]);
            yield return voice.Play(lines["thank_you_so_much_for_your_help_today_now_i_need_a_rest"]);
            voice.Play(lines["pellixTimeOutSFX[1]"]);
            yield return pellix.Play("wave");
            pellix.Play("sleep");
        }
        yield return voice.Play(lines[$"PellixSleeping{Chance.Range(1, 5)}"]);
        yield return Wait.Seconds(SecondsOfSleep);
        VadavizezaToOriginTransition.Begin(VadavizezaToOriginTransition.GO_BACK_TO_PROFILE_SELECTION_SCREEN);
    }

    void HangUp(Sprite sprite, Vector2 hook)
    {
        var above = Screen.Spot(hook.X, hook.Y - Screen.Height);
        var hanging = Object.Put(sprite.Name, new SpriteRenderer(sprite) { Order = 1 }, above);
        hanging.MoveYTo(Screen.Spot(hook.X, hook.Y).Y, 1.4f).Eased(Ease.OutBack).After(0.5f);
        hanging.Object.LocalAngle = -2;
        hanging.TurnTo(2, 1.7f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }
}
