using Sounds = Corvanta.Dovodizudud.SyllableCollider.SyllableColliderAudioDB.Clips;

namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>It builds one word: a socket for each part, and above it a strip of the picture.</summary>
sealed class Machine(Dressing dressing, Question question) : Component
{
    const float Gap = 0.06f;
    const float Above = 10;

    readonly List<PictureStrip> strips = [];
    readonly List<SpriteRenderer> wheels = [];
    PictureStrip whole = null!;
    SpriteRenderer now = null!;

    public event Action? Touched;

    public int Parts => question.Parts.Count;

    /// <summary>It stands on the floor with a thud, or is drawn up again.</summary>
    public Tween Stand(bool isThere) =>
        this.MoveYTo(Layout.MachinePlace.Y + (isThere ? 0 : Above), 0.8f).Eased(isThere ? Ease.OutBack : Ease.InBack);

    public Vector2 Socket(int part) =>
        Object.ToWorld(new Vector3(Layout.On(Layout.SocketX(part, Parts), Layout.SocketFoot), 0)).AsVector2();

    public StageObject SocketObject => now.Object;

    /// <summary>Is the middle of a piece over any part of it?</summary>
    public bool IsUnder(IPlaced piece)
    {
        var at = Object.ToLocal(piece.Object.Position + Vector3.UnitY).AsVector2() * Screen.PixelsPerUnit;
        return Math.Abs(at.X) < Layout.WidthOf(Parts) / 2 + 40 && at.Y is > -40 and < Layout.Height + 60;
    }

    /// <summary>The socket of this part waits. With none, no socket does.</summary>
    public void WaitFor(int? part)
    {
        now.Object.IsOn = part != null;
        now.Object.LocalPosition = new Vector3(Layout.On(Layout.SocketX(part ?? 0, Parts), Layout.SocketFoot), 0);
    }

    /// <summary>The socket swells while a piece is in the child's hand.</summary>
    public void Call() => now.PunchScale(0.08f, 0.5f, vibrato: 3);

    public Tween Show(int part, StandardCurriculumData of, float share = 1) => strips[part].Open(share, of.Image);

    /// <summary>The whole picture at once, as at the beginning and at the end.</summary>
    public Tween ShowWhole(bool isOpen) => whole.Open(isOpen ? 1 : 0, question.Wanted.Image);

    /// <summary>Light falls through its open window.</summary>
    public Tween Glow() => whole.Open(1, image: null);

    public void Close() => strips.ForEach(strip => strip.Open(0, question.Wanted.Image));

    public void Work(float seconds)
    {
        this.ShakeTurn(1.2f, seconds);
        foreach (var wheel in wheels)
            wheel.TurnBy(-360 * MathF.Round(seconds), seconds).Eased(Ease.InOutSine);
    }

    public void Hiccup()
    {
        this.NudgeBy(new Vector2(0, 0.5f), 0.12f).Eased(Ease.OutQuad).ThereAndBack();
        this.PunchScale(0.06f, 0.6f, vibrato: 4);
    }

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(Layout.Size, Layout.Size, 1);
        Object.Add(new SpriteRenderer(dressing.MachineFor(Parts)));
        var touch = Object.Add(new Tappable());
        touch.Tapped.Add(() => Sounds.SFX_Tap.Play());
        touch.Tapped.Add(() => this.PunchScale(0.02f, 0.3f));
        touch.Tapped.Add(() => Touched?.Invoke());
        foreach (var place in dressing.WheelPlaces(Parts))
            wheels.Add(Object.Put("Wheel", new SpriteRenderer(dressing.Wheel), place));
        var (width, middle) = (
            Layout.WindowOf(Parts) / Screen.PixelsPerUnit,
            Layout.On(0, Layout.WindowTop + Layout.WindowHeight / 2)
        );
        for (var part = 0; part < Parts; part++)
        {
            var left = width * part / Parts - width / 2;
            strips.Add(
                Object.Put("Strip", new PictureStrip(dressing.Lit, left + Gap, left + width / Parts - Gap), middle)
            );
        }
        whole = Object.Put("Whole picture", new PictureStrip(dressing.Lit, Gap - width / 2, width / 2 - Gap), middle);
        now = Object.Put("Socket", new SpriteRenderer(dressing.Now));
        WaitFor(null);
    }
}
