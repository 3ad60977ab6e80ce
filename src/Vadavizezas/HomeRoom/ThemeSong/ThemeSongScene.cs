/*
 * Builds the part of the stage that stays through the whole song, and the timeline that drives it.
 * Score turns the lyrics into one signal per syllable, which Sing answers, and adds the letters,
 * the passing landscape and the tracks that switch the three pictures on and off. ThemeSongHandler
 * plays that timeline and binds the loaded pictures to those tracks by name. The letters must be
 * on the stage before Score is called, while the handler, made after it, is reached through
 * lambdas that read the field only when they fire.
 */
using Corvanta.Dovodizudud.ABCSong;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look;
using Corvanta.Look.Areas;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;
using Corvanta.Look.Widgets;

namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>The theme song's stage: sky, meadow, the singers and their words. Each verse's picture is a scene of its own.</summary>
[Scene(ThemeSongHandler.ThemeSongSceneName)]
[NeedsResident]
public sealed class ThemeSongScene : Storyboard
{
    const float LettersApart = 330;

    static readonly AudioDB<ThemeSongAudioDB.Clips> sounds = new();
    static readonly SoundTable songs = SoundTable.Named(nameof(ThemeSongHandler));
    static readonly SoundClip rustle = SoundClip.At("Effects/paper-rustle-1.ogg");
    static readonly Lyrics lyrics = new("theme");

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly SingAlong words = new(lyrics);
    readonly List<Springy> letters = [];
    ThemeSongHandler handler = null!;
    Particles stars = null!;
    Wayside wayside = null!;
    Actor robin = null!;
    Tween? breath;

    protected override IEnumerable<Asset> Needs =>
        [
            .. ThemeSongPicture.Props,
            SongScenery.Sheet,
            Robin.Front,
            Widget.Kit,
            sounds,
            songs,
            lyrics,
            rustle,
            .. PaperCover.Needs,
        ];

    protected override void Cast()
    {
        Object.Layer = ThemeSongHandler.Layer;
        // The mask has the one bit of layer 8, so whatever is on another layer is not drawn by
        // this camera.
        var camera = Object.Put("Camera", new Camera { Layers = 1 << ThemeSongHandler.Layer, Order = 10 });
        camera.Object.LocalPosition = new Vector3(0, 0, -10);
        wayside = ThemeSongPicture.PutLandscape(Object);
        foreach (var (i, letter) in ThemeSongScenery.Letters.Index())
            letters.Add(
                Object
                    .PutSprite("Letter", letter, Screen.Spot(960 + (i - 1) * LettersApart, -520), 10)
                    .Object.Add(new Springy())
            );
        robin = Object.Put("Robin", new Actor(Robin.Front) { Order = 11 }, Screen.Spot(130, 1130)).Sized(0.8f);
        Object.PutSprite("Valance", ThemeSongScenery.Valance, FrontDoorScenery.Corner, 12);
        Object.Put("Words", words, Screen.Spot(1010, 1056));
        stars = Object.Put("Stars", new Particles(ParticleKind.Stars) { Order = 20 });
        Object.Put("Sounds", new AudioTool.AudioHandler(sounds));
        Object.Add(effects);

        var song = Object.Put("Song", new TimelinePlayer(Score()));
        handler = Object.Add(new ThemeSongHandler(song, Object.Put("Cover", new PaperCover(ThemeSongHandler.Paper))));
        var canvas = Object.Put("Bar", new Canvas());
        var anywhere = canvas.Put("Touch", Panel.Whole(0), new Button { Pressed = { Twinkle } });
        handler.SkipButton = canvas.PutSongBar(
            song,
            handler.ProgressBarSKipButtonShown,
            handler.ProgressbarSkipButtonPressed
        );
        anywhere.Clicked.Add(handler.OnTouched);
    }

    // Opened by itself, nobody asks for the song and nobody takes it away.
    protected override Story Play()
    {
        if (Scenes.All.Count > 1)
            yield break;
        handler.PlayThemeSong();
        yield return Wait.Until(() => handler.HasEnded);
        Object.Add(Cue.End());
    }

    Timeline Score()
    {
        var signals = new SignalTrack("Signals") { { 0.4f, () => robin.Play("wave") } };
        foreach (var (i, (time, text)) in lyrics.Syllables.Index())
            signals.Add(time, () => Sing(i, text));
        // A for loop has a single i, which a lambda would find past the last letter when it fires,
        // so Dropping takes its value as a parameter. The first letters fall at 0.5, 1 and 1.5
        // seconds.
        for (var i = 0; i < letters.Count; i++)
            signals.Add(0.5f + 0.5f * i, Dropping(i));
        // With each picture that comes, and all along the flight.
        foreach (var begins in (float[])[ThemeSongSea.Begins, ThemeSongTree.Begins, ThemeSongHome.Begins])
            signals.Add(begins, () => wayside.Pass(9, 0.7f));
        // Lasts from 4.1 to 10.3, the stretch in which Pellix flies in ThemeSongSea.
        signals.Add(4.1f, () => wayside.Pass(24, 6.2f));
        signals.Add(ThemeSongHome.Begins, () => handler.ThemeSongLastSceneSignalReaction());
        signals.Add(41.1f, () => handler.FadeBackground.Close(0.5f));
        // A picture's entry is a start and a length. The tree runs for 20.1 + 1 - 11.9 = 9.2
        // seconds, to 21.1, so an outgoing picture has a second beyond the next one's start for
        // its slide of 0.7 seconds.
        return new("ThemeSongTimeline")
        {
            new SoundTrack("Song") { { 0, songs["ThemeSongTimeline"].Next().Clip } },
            new ActivationTrack(nameof(ThemeSongSea)) { { 0, ThemeSongTree.Begins + 1 } },
            new ActivationTrack(nameof(ThemeSongTree))
            {
                { ThemeSongTree.Begins, ThemeSongHome.Begins + 1 - ThemeSongTree.Begins },
            },
            new ActivationTrack(nameof(ThemeSongHome)) { ThemeSongHome.Begins },
            signals,
        };

        Action Dropping(int letter) => () => Drop(letter);
    }

    void Sing(int index, string syllable)
    {
        words.Light(index);
        // Looked up anew for each syllable, because the pictures' actors come and go with their
        // scenes.
        var singers = Find.All<Actor>().FindAll(actor => actor.Object.Layer == ThemeSongHandler.Layer);
        // The former breath must go first, or both would set the loudness. Each syllable starts it
        // at 1 and lets it sink to 0 in 0.4 seconds.
        breath?.Kill();
        breath = Tween
            .Over(this, 0.4f, share => singers.ForEach(singer => singer.Loudness = 1 - share))
            .Eased(Ease.InCubic);
        // Matches only a single capital from A to C: "B!" gives 1 and drops the second letter, and
        // then makes Robin cheer as well.
        if (syllable.TrimEnd('!') is [>= 'A' and <= 'C' and var letter])
            Drop(letter - 'A');
        if (syllable.EndsWith('!'))
            robin.Play("cheer");
    }

    void Drop(int index)
    {
        var letter = letters[index];
        // A letter called again while it still hangs would otherwise be carried off by its
        // earlier, delayed way up.
        Tweens.Of(letter.Object).Kill();
        letter.MoveYTo(5.3f, 0.3f).Eased(Ease.OutBack).Then(letter.MoveYTo(9.4f, 0.4f).After(1.7f));
        letter.Nudge(index % 2 == 0 ? 30 : -30);
    }

    void Twinkle()
    {
        // The input counts its height from the bottom, and Screen.Spot from the top.
        stars.PlayAt(Screen.Spot(Input.Position.X, Screen.Height - Input.Position.Y));
        effects.Play(rustle);
    }
}
