using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>She stands on her mushroom. At each tap she waves her wand.</summary>
sealed class Fairy : CentralObject
{
    const float Size = 1.22f;
    const float MostGrowth = 0.8f;

    readonly Actor paper = new Actor(Willow.Front) { HasShadow = false }.SpeaksAs("Willow");
    StageObject body = null!;

    public override Vector2 Middle => body.Position.AsVector2();

    /// <summary>The star of her wand.</summary>
    public Vector2 Wand => paper.Pin("armR").ToWorld(new Vector3(0.16f, -0.9f, 0)).AsVector2();

    public Tween FlyTo(Vector2 place, float seconds)
    {
        paper.Play("flutter");
        return this.JumpTo(place, 0.8f, seconds).Eased(Ease.InOutSine);
    }

    /// <summary>0 is her own size, and 1 that of a small tree.</summary>
    public Tween Grow(float share) => this.ScaleTo(Size * (1 + MostGrowth * share), 0.45f).Eased(Ease.OutBack);

    public Beat Flutter() => paper.Play("flutter");

    public void LookAt(Vector2 place) => paper.LookAt(place);

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.LocalScale = new Vector3(Size, Size, 1);
        Object.Add(paper);
        Object.Add(new BoxCollider { Size = new Vector2(2.2f, 3), Offset = new Vector2(0, 1.4f) });
        body = new StageObject("Middle", Object) { LocalPosition = new Vector3(0, 1.2f, 0) };
    }

    protected override void OnTapped()
    {
        Sounds.Drum.Play();
        paper.Play("wand");
    }
}
