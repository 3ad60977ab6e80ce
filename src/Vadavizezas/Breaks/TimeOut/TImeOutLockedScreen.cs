/*
 * Shows the bedroom with the lamp down and the bots asleep, and offers a button back to profile
 * selection. Cast lays out a looping night sound, one wide touch area over the bed, and the
 * button. A tap on the bed plays a murmur and shakes the bot nearest to the finger. Play puts the
 * bots to sleep without showing the movement, schedules the spoken line, and then repeats the hint
 * on the button for as long as the scene runs.
 */
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.Vadavizeza.TimeOut;

/// <summary>For a child who comes back on the same day: the bots are still asleep.</summary>
[Scene(SceneName)]
[NeedsHandOver]
public sealed class TImeOutLockedScreen : Bedroom
{
    public const string SceneName = "TimeOutLockedScreen";

    const float SecondsBetweenHints = 4;

    static readonly SoundTable lines = SoundTable.Named(nameof(TImeOutLockedScreen));
    static readonly SoundClip murmur = SoundClip.At("Effects/bot-sleepy.ogg");
    static readonly SoundClip crickets = SoundClip.At("Effects/bedroom-loop.ogg");

    Button back = null!;

    public SoundSource asAudio => Voice;

    protected override IEnumerable<Asset> Needs => [lines, murmur, Widget.Kit];

    [Operation]
    public static void GoBackToProfileSelection() => OriginsTransitions.BeginTransitionToProfileSelection();

    [Operation]
    public void PlayDialogue() => asAudio.Play(lines["asAudio"]);

    protected override void Cast()
    {
        Put(
            "Night",
            new SoundSource(crickets)
            {
                Group = Mixer.Effects,
                Loops = true,
                PlaysByItself = true,
            }
        );
        // One area serves the whole bed, because GoToSleep turns off the collider on each bot's
        // body.
        var bed = Put("Bed", new BoxCollider { Size = new(11, 4) }, Screen.Spot(800, 780)).Object;
        bed.Add(new Tappable { Tapped = { Stir } });
        bed.Add(new SoundSource(murmur) { Group = Mixer.Effects });
        var (wayOut, wall) = (Canvas.Spot(1230, 210), Put("Way out", new Canvas()));
        wall.PutPicture("Threads", BedtimeScenery.Threads, at: wayOut);
        back = wall.PutRoundButton(Sign.Family, wayOut, Colour.Teal, CueRole.Wanted, radius: 96);
        back.TakesEscape = true;
        back.Clicked.Add(GoBackToProfileSelection);

        void Stir()
        {
            bed.Need<SoundSource>().Play();
            Sleepers
                .MinBy(bot => Vector2.Distance(bot.Actor.Bounds.Centre, Input.InWorld))!
                .PunchTurn(7, 0.6f, vibrato: 3);
        }
    }

    protected override Story Play()
    {
        TurnLampDown(0);
        foreach (var bot in Sleepers)
        {
            bot.GoToSleep();
            // Must follow GoToSleep, which starts the 0.45 second slide; completing it puts the
            // bot on its pillow at once.
            Tweens.Of(bot.Object).Complete();
        }
        CallAfter(nameof(PlayDialogue), 0.4f);
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenHints);
            var hint = back.Object.Add(Cue.Hint());
            yield return back.ScaleTo(1.12f, 0.35f).ThereAndBack().Times(4);
            // Removed after each pulse, since the next round adds a new one to the same button.
            hint.Destroy();
        }
    }
}
