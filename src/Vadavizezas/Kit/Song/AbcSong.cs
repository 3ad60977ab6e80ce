using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.ABCSong;

/// <summary>The bots sing the alphabet, and each letter lights up on its washing line as it is sung.</summary>
[Scene("ABC Song")]
public sealed class AbcSong() : MiniGame(paper: Colour.Plum)
{
    const int Letters = 26;

    static readonly SoundTable songs = SoundTable.Named(nameof(AbcSongExit));
    static readonly SoundClip giggle = SoundClip.At("Effects/bot-giggle-1.ogg");
    static readonly SoundClip rustle = SoundClip.At("Effects/paper-rustle-1.ogg");
    static readonly Lyrics lyrics = new("song-alphabet");
    static readonly string[] costumes =
    [
        "coral sailor",
        "teal party",
        "marigold beanie",
        "lilac crown",
        "leaf cap",
        "rose chef",
    ];

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly List<LetterFlag> flags = [];
    readonly List<Actor> choir = [];
    TimelinePlayer song = null!;
    Tween? breath;

    protected override IEnumerable<Asset> Needs =>
        [SongScenery.Sheet, Bots.Front, Pellix.Front, songs, lyrics, giggle, rustle];

    protected override void Cast()
    {
        Put("Stage", new SpriteRenderer(SongScenery.Stage), Screen.Spot(0, 0));
        for (var letter = 0; letter < Letters; letter++)
            flags.Add(Put("Flag", new LetterFlag(letter), SongScenery.PegOf(letter)));
        foreach (var flag in flags)
            flag.Object.Add(new Tappable { Tapped = { flag.Swing, () => effects.Play(rustle) } });
        foreach (var (costume, spot) in costumes.Zip(SongScenery.Choir))
            PutSinger(new Actor(Bots.Front).Wear(costume), spot, 1);
        PutSinger(new Actor(Pellix.Front), SongScenery.Middle, 0.78f);
        Object.Add(effects);

        song = Put("Song", new TimelinePlayer(Score()));
        var exit = Object.Add(new AbcSongExit(Back, song, Analytics));
        Put("Bar", new Canvas()).PutSongBar(song, exit.SkipButtonShown, exit.SongSkipped);
    }

    protected override Story Play()
    {
        song.Play();
        yield return Enter();
        choir.ForEach(singer => singer.Play("wave"));
    }

    Timeline Score()
    {
        var syllables = new SignalTrack("Syllables");
        foreach (var (time, text) in lyrics.Syllables)
            syllables.Add(time, () => Sing(text));
        if (lyrics.Syllables is [.., var last])
            syllables.Add(last.Time + 0.3f, Bow);
        // In no group that a child can switch off: the song is all there is.
        return new("Alphabet")
        {
            new SoundTrack("Song") { { 0, songs["abc_song"].Next().Clip } },
            syllables,
        };
    }

    void Sing(string syllable)
    {
        breath?.Kill();
        breath = Tween
            .Over(this, 0.5f, share => choir.ForEach(singer => singer.Loudness = 1 - share))
            .Eased(Ease.InCubic);
        var lit = flags.FindAll(flag => flag.IsLit).Count;
        var letter = syllable switch
        {
            "dou" => 'W' - 'A',
            "I" when lit == Letters => -1,
            [>= 'A' and <= 'Z' and var capital] => capital - 'A',
            _ => -1,
        };
        if (letter >= 0)
        {
            flags[letter].Light();
            choir[letter % choir.Count].Play("hop");
            choir.ForEach(singer => singer.LookAt(SongScenery.PegOf(letter)));
        }
        else if (lit == Letters)
        {
            flags.ForEach(flag => flag.Swing());
            choir.ForEach(singer => singer.Gaze = default);
        }
    }

    void Bow()
    {
        foreach (var singer in choir)
        {
            singer.Play("cheer");
            Particles.Burst(ParticleKind.Confetti, singer.PlaceOf("hat"));
        }
    }

    void PutSinger(Actor singer, Vector2 spot, float size)
    {
        choir.Add(Put("Singer", singer, spot));
        singer.Object.LocalScale *= size;
        singer.Object.Add(new Tappable { Tapped = { () => singer.Play("surprise"), () => effects.Play(giggle) } });
    }
}
