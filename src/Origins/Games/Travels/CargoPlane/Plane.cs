using static Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>Flown by a bot, it pulls the word along. Its cloth, touched, says it again.</summary>
sealed class Plane : Component
{
    const int LettersOnCloth = 3;

    static readonly Box overHull = new(new(-2, -0.3f), new(2, 4));

    readonly TextRenderer text = new("", 1.25f) { Order = LettersOnCloth };
    readonly Actor pilot = new(Bots.Front) { HasShadow = false, Order = 1 };
    StageObject blades = null!;
    StageObject hull = null!;
    StageObject cloth = null!;
    Item? word;

    public Vector2 Hatch => hull.Position.AsVector2() + PlaneParts.Hatch;

    /// <summary>Its first letters are what comes in the parcel.</summary>
    public void Show(Item shown, int letters)
    {
        word = shown;
        text.Text = shown.Text;
        text.Size = 1.25f;
        text.Size *= Math.Min(1, PlaneParts.ClothRoom / text.Width);
        text.Tint(0, letters, Colour.Coral);
    }

    /// <summary>In over the station, with a loop if it is in the mood.</summary>
    public Story Come(bool loops)
    {
        Object.Position = new Vector3(Countryside.FlyingIn, 0);
        Object.IsOn = true;
        PlaneComes.Play();
        Propeller.Play();
        yield return this.MoveTo(Countryside.OverStation, 2.6f).Eased(Ease.OutCubic);
        if (!loops)
            yield break;
        PlaneLoops.Play();
        hull.TurnBy(360, 1.1f).Eased(Ease.InOutSine);
        yield return hull.JumpTo(Vector2.Zero, 0.3f, 1.1f, local: true);
    }

    public Tween Go()
    {
        PlaneGoes.Play();
        pilot.Play("wave");
        return this.MoveTo(Countryside.FlyingOut, 2.4f).Eased(Ease.InQuad).Then(() => Propeller.Stop());
    }

    /// <summary>Sound by sound, and then the whole word.</summary>
    public Story SpellOut()
    {
        if (word == null)
            yield break;
        var call = cloth.Add(Cue.Hint());
        try
        {
            foreach (var piece in word.Phonemes)
            {
                text.PunchScale(0.1f, 0.35f, vibrato: 3);
                yield return piece.Audio.PlayInTurn();
            }
            text.PunchScale(0.25f, 0.6f, vibrato: 4);
            yield return Wait.Seconds(word.Audio.PlayCurriculum() + 0.2f);
        }
        finally
        {
            call.Destroy();
        }
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Countryside.Plane });
        cloth = new StageObject("Cloth", Object);
        cloth.Put("Sheet", new SpriteRenderer(PlaneParts.Cloth) { Order = LettersOnCloth - 1 });
        cloth.Put("Text", text, new Vector2(-0.1f, 0));
        cloth.Add(new BoxCollider { Size = new(5, 1.9f) });
        cloth.Add(new Toy(SayAgain));
        hull = new StageObject("Plane", Object);
        hull.Add(new SortingGroup { Order = LettersOnCloth + 1 });
        hull.Put("Behind", new SpriteRenderer(PlaneParts.Behind));
        hull.Put("Cockpit", new SortingGroup { Order = 1, Clip = overHull })
            .Object.Put("Pilot", pilot.Wear("marigold"), PlaneParts.Seat)
            .Sized(1.1f);
        hull.Put("Hull", new SpriteRenderer(PlaneParts.Hull) { Order = 2 });
        blades = hull.Put("Blades", new SpriteRenderer(PlaneParts.Blades) { Order = 3 }, PlaneParts.Nose).Object;
        hull.Add(new BoxCollider { Size = new(4.2f, 1.6f) });
        hull.Add(new Toy(() => pilot.Play("cheer")));
        Object.IsOn = false;
    }

    protected override void Update()
    {
        var time = (float)Clock.Time;
        blades.LocalScale = new Vector3(1, MathF.Cos(23 * time), 1);
        cloth.LocalAngle = 2 * MathF.Sin(2.1f * time);
        cloth.LocalPosition = new Vector3(PlaneParts.Banner + new Vector2(0, 0.1f * MathF.Sin(1.7f * time)), 0);
    }

    void SayAgain()
    {
        ClothFlaps.Play();
        word?.Audio.PlayAside();
    }
}
