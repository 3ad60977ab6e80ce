using SkiaSharp;
using static Corvanta.Core.LoadSceneWithCanvasFading;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Origin.VedudRedo;

/// <summary>At the top of the tower the child's own words light up as stars, and sing.</summary>
[Scene("VedudRedoEnding")]
[NeedsClassicChild]
public sealed class VedudRedoEnding : Storyboard
{
    const float SecondsANote = 0.62f;

    static readonly SoundTable lines = SoundTable.Named("VedudRedo.Scenes");
    static readonly Sheet sheet = new("vedud stars");
    static readonly Sprite night = sheet.Add("night", DrawNight, area: Sheet.WholeScreen);
    static readonly Sprite asleep = sheet.Add("star asleep", c => c.Cut(Star(0, 0, 40), "#54639C", 2), lift: 2);
    static readonly Sprite awake = sheet.Add("star", DrawStar, lift: 6);

    // "Twinkle, twinkle, little star", for seven stars.
    static readonly float[] tune = [262, 262, 392, 392, 440, 440, 392];
    static readonly Vector2[] wagon =
    [
        Screen.Spot(330, 330),
        Screen.Spot(560, 250),
        Screen.Spot(790, 300),
        Screen.Spot(1010, 390),
        Screen.Spot(1060, 600),
        Screen.Spot(1390, 590),
        Screen.Spot(1450, 340),
    ];

    readonly Actor vedud = new(VedudPuppet.Front) { Order = Tower.Vedud };
    readonly SoundSource mouth = new();
    readonly SoundSource bells = new() { Group = Mixer.Effects };
    readonly List<SpriteRenderer> stars = [];
    readonly CloudTransitionHandlerInUICanvas clouds = new();

    static Voices Voices => Voices.Kept;

    protected override IEnumerable<Asset> Needs =>
        [sheet, Tower.Sheet, VedudPuppet.Front, lines, .. CloudTransitionHandlerInUICanvas.Needs];

    protected override void Cast()
    {
        Put("Volumes", new ChildsVolumes());
        Put("Night", new SpriteRenderer(night), Tower.Corner)
            .With(new BoxCollider { Size = new(16, 10), Offset = new(8, -5) })
            .With(new Tappable { Tapped = { () => Particles.Burst(ParticleKind.Sparks, Input.InWorld) } });
        for (var star = 0; star < wagon.Length; star++)
            stars.Add(PutStar(star));
        Put("Step", new SpriteRenderer(Tower.Steps[^1]) { Order = Tower.Step }, Screen.Spot(300, 1050));
        Put("Vedud", vedud.SpeaksAs("Vedud"), Screen.Spot(300, 1050)).With(new Toy(() => vedud.Play("giggle")));
        Put("Mouth", mouth);
        Put("Bells", bells);
        Put("Clouds", clouds);
    }

    protected override void OnCreated()
    {
        clouds.TakeOver();
        Settings.SetInt($"{Constants.VEDUD_COMPLETED}{Constants.USER_CHILD_PROFILE_ID}{DataSystem.CurrentGrade}", 1);
    }

    // The last that was left of them.
    protected override void OnDestroyed() => Voices.Clear();

    protected override Story Play()
    {
        yield return clouds.ClearCloud();
        vedud.Play("wave");
        yield return mouth.Play(lines[nameof(VedudRedoEnding)]);
        vedud.LookAt(wagon[3]);
        yield return mouth.Play(lines[Voices.HasChilds ? "Stars" : "StarsTogether"]);
        vedud.Play("sing");
        for (var star = 0; star < stars.Count; star++)
        {
            Sing(star);
            yield return Wait.Seconds(star == stars.Count - 1 ? 2 * SecondsANote : SecondsANote);
        }
        vedud.Play("idle");
        Particles.Burst(ParticleKind.Confetti, Vector2.Zero);
        yield return vedud.Play("cheer");
        yield return Encore.IsOver(mouth.Play(lines["YourTurn"]), [.. stars, vedud]);
        Object.Add(Cue.End());
        if (Settings.GetInt(Constants.VEDUD_COMING_FROM_MAPROOM) != 1)
            Constants.LAUNCH_ONLY_PROFILE_SELECTION = true;
        LoadNextSceneWithCanvasFade(SpeechGame.WayBack, BLUE);
    }

    SpriteRenderer PutStar(int star)
    {
        var made = Put($"Star {star}", new SpriteRenderer(asleep) { Order = 5 }, wagon[star]);
        made.Object.Add(new CircleCollider(0.7f));
        made.Object.Add(new Tappable { Role = CueRole.Toy }).Tapped.Add(() => Sing(star));
        return made;
    }

    void Sing(int star)
    {
        stars[star].Sprite = awake;
        stars[star].PunchScale(0.5f, 0.6f, vibrato: 4);
        Particles.Burst(ParticleKind.Sparks, wagon[star]);
        bells.Pitch = tune[star] / tune[0];
        bells.Play(lines["StarLights"]);
        if (Voices.Count > 0)
            Voices.Sing(mouth, star % Voices.Count, tune[star]);
    }

    static void DrawStar(SKCanvas c)
    {
        c.Cut(Star(0, 0, 74), Colour.Marigold, 0);
        c.Cut(Star(0, 0, 42), Tone(Colour.Marigold, .5f), 2);
    }

    static void DrawNight(SKCanvas c)
    {
        Backdrop.Sky(c, "#1F2D5A", "#46589A", 1200);
        Backdrop.CrescentMoon(c, 1690, 190, 92);
        foreach (
            var (x, y) in new[] { (160f, 130f), (690f, 640f), (1250f, 190f), (1640f, 720f), (900f, 160f), (180f, 620f) }
        )
            c.Cut(Star(x, y, 11), "#C9D3EE", 1);
        Backdrop.Hills(c, "#2A3A6E", 9, 7, null, 960, 900, 940, 880, 930);
        foreach (var (x, size) in new[] { (640f, 1f), (850f, .8f), (1270f, 1.1f), (1500f, .85f), (1710f, 1f) })
            using (c.At(x, 1075, size))
                DrawHouse(c);
        foreach (var x in (int[])[745, 1060, 1390, 1830])
            Props.Tree(c, x, 1075, .6f, "#35507C", 1);
        Backdrop.Hills(c, "#1F2D5A", 11, 8, null, 1100, 1060, 1090, 1040, 1080);
    }

    // Somebody is still awake.
    static void DrawHouse(SKCanvas c)
    {
        c.Cut(Box(-62, -110, 124, 130, 4), "#4A5A94", 6);
        c.Cut(Poly(6, -84, -104, 0, -178, 84, -104), "#6A5A94", 7);
        c.Fill(Oval(0, -62, 60), "#FFD98A", .25f, 20);
        c.Cut(Box(-20, -84, 40, 46, 5), Colour.Marigold, 2);
    }
}
