/*
 * Stages the screen that asks for a new version, with a lettered board, a parcel and a speaking
 * character. Cast places everything and ties the button, the character and the parcel to a
 * ForceUpdateView. Play then starts the beckoning as a routine of its own and waits for the
 * button. Taps on the character or the parcel answer with movement and sound in between, and share
 * the two sound sources with the rest.
 */
using Corvanta.Bootstrap.AppFlow.Controller;
using Corvanta.Bootstrap.Muc;
using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.Core;

/// <summary>Pellix has a parcel for the grown-up: the new version. Its one button leads to the store.</summary>
[Scene(ForceUpdateController.SceneName)]
public sealed class ForceUpdateScene : Storyboard
{
    // The child cannot read the board, and may have to fetch somebody from another room.
    const int TurnsBetweenCalls = 3;

    static readonly SoundClip chirp = SoundClip.At("Effects/finch-chirp.ogg");
    static readonly SoundClip rustle = SoundClip.At("Effects/paper-rustle-1.ogg");
    static readonly SoundTable words = SoundTable.Named("ForceUpdateView");
    static readonly SoundTable lines = SoundTable.Named("SpokenScreens");

    /// <summary>
    /// Speech has a source to itself, so effects can sound over it without cutting it off, and
    /// IsPlaying tells of speech alone.
    /// </summary>
    readonly SoundSource voice = new();
    readonly SoundSource sound = new() { Group = Mixer.Effects };
    Actor pellix = null!;
    Springy parcel = null!;
    Button update = null!;

    protected override IEnumerable<Asset> Needs =>
        [UpdateScenery.Sheet, Pellix.Front, Widget.Kit, chirp, rustle, words, lines];

    protected override void Cast()
    {
        Put("Meadow", new SpriteRenderer(UpdateScenery.Meadow), Screen.Spot(0, 0));
        parcel = Put("Parcel", new SpriteRenderer(UpdateScenery.Parcel), Screen.Spot(270, 0)).Object.Add(new Springy());
        pellix = Put("Pellix", new Actor(Pellix.Front), Screen.Spot(600, 1090));
        // Must come before the ForceUpdateView is made, since Letter is what sets the update
        // button.
        Letter(Put("Board", new Canvas()));

        pellix.Voice = pellix.Object.Add(voice);
        Object.Add(sound);
        Object.Add(new ForceUpdateView(update.Clicked, pellix, parcel));
        parcel.Object.Add(new Tappable { Tapped = { Shake } });
        pellix.Object.Add(new Tappable { Tapped = { Tickle } });
    }

    protected override Story Play()
    {
        // Runs beside the wait for the click; yielding to it instead would never get there, as
        // Beckon has no end.
        StartRoutine(Beckon());
        yield return update.Click();
        Object.Add(Cue.End());
    }

    /// <summary>
    /// Takes the lettering from the table by entry name and centres it all on one vertical line.
    /// </summary>
    void Letter(Canvas board)
    {
        const float middle = 1290;
        Write("heading", 72, 420, Typeface.Bold);
        Write("text", 46, 548, Typeface.Regular);
        Write("hint", 40, 832, Typeface.Regular);
        update = board.PutTextButton(
            words["_updateBtn"].Text,
            Canvas.Spot(middle, 706),
            role: CueRole.GrownUp,
            sign: Sign.Next,
            width: 440
        );

        void Write(string entry, float size, float y, Typeface face) =>
            board.Put(
                entry,
                new Panel(810, 140),
                new TextRenderer(words[entry].Text, size) { Face = face, Colour = Colour.Ink },
                Canvas.Spot(middle, y)
            );
    }

    Story Beckon()
    {
        yield return Wait.Seconds(1);
        // Turns 0, 3, 6 and so on speak; those between only nudge and point. With the six seconds
        // of rest in each, calls lie more than 18 seconds apart.
        for (var turn = 0; ; turn++)
        {
            // If a tap has already started the speech, this call is skipped and not made up for
            // until three turns later.
            if (turn % TurnsBetweenCalls == 0 && !voice.IsPlaying)
                yield return Speak();
            parcel.Nudge(14);
            yield return pellix.Play("point");
            yield return Wait.Seconds(6);
        }
    }

    void Shake()
    {
        parcel.Nudge(30);
        sound.Overlay(rustle);
    }

    /// <summary>
    /// A tap during speech adds a chirp on the other source; in silence it has the line spoken
    /// again.
    /// </summary>
    void Tickle()
    {
        pellix.Play("hop");
        if (voice.IsPlaying)
            sound.Overlay(chirp);
        else
            Speak();
    }

    /// <summary>
    /// The playback is returned so that Beckon can wait for its end, while Tickle lets it run.
    /// </summary>
    Playback Speak() => voice.Play(lines[ForceUpdateController.SceneName]);
}
