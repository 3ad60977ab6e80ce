using Sounds = Corvanta.Games.Codes.Pyramid.EPAudioDB;

namespace Corvanta.Games.Codes.Pyramid;

// Finished rows are counted once, turn over, and show a piece of somebody.
public sealed partial class PyramidGame
{
    static readonly Vector2 wholeWall = Screen.Spot(780, 985);

    Story FinishRow(int row)
    {
        Guide.IsHeldBack = true;
        Sounds.BlocksGlow.Play();
        foreach (var block in blocks)
        {
            block.Shine(true);
            block.PunchScale(0.14f, 0.4f, vibrato: 4);
            yield return Tell(block.Curriculum.Item);
        }
        yield return Wait.Seconds(0.4f);
        foreach (var block in blocks)
            block.ScaleTo(new Vector2(1, 0), 0.2f).Eased(Ease.InQuad).Then(block.Object.Destroy);
        yield return Wait.Seconds(0.2f);
        Sounds.RowComplete.Play();
        var finished = Unveil(row);
        finished.Object.LocalScale = new Vector3(1, 0.01f, 1);
        yield return finished.ScaleTo(Vector2.One, 0.35f).Eased(Ease.OutBack);
        if (row == Agenda.Count - 1)
            yield break;
        if (row == Agenda.Count - 2)
            yield return Say(Sounds.PellixLastChallenge);
        else
        {
            cat.Play("knead");
            yield return Say(Sounds.NextChallenge);
        }
        Sounds.CameraTransition.Play();
        yield return wall.MoveBy(new Vector2(0, -RowHeight), 0.8f).Eased(Ease.InOutSine);
    }

    Story WakeSphinx()
    {
        Sounds.ZoomOut.Play();
        yield return wall.MoveTo(wholeWall, 1.2f).Eased(Ease.InOutSine);
        var tip = wall.Put("Tip", new SpriteRenderer(Sphinx.Tip) { Order = Desert.Wall + 2 }, Sphinx.Top + above);
        yield return tip.Object.MoveYTo(Sphinx.Top.Y, 0.7f, local: true).Eased(Ease.InQuad);
        Sounds.BlockLockIn.Play();
        wall.Shake(new Vector2(0.08f), 0.6f);
        Particles.Burst(ParticleKind.Dust with { Burst = 40 }, wall.ToWorld(new Vector3(Sphinx.Top, 0)).AsVector2());
        yield return Wait.Seconds(0.8f);

        Sounds.CatPopUp.Play();
        foreach (var side in (int[])[-1, 1])
            PopUp(Sphinx.Ear, Sphinx.Ears, side);
        yield return Wait.Seconds(0.6f);
        Sounds.HintAppear.Play();
        foreach (var side in (int[])[-1, 1])
            PopUp(Sphinx.Eye, Sphinx.Eyes, side);
        yield return Wait.Seconds(0.8f);
        var yawn = wall.Put("Yawn", new SpriteRenderer(Sphinx.Yawn) { Order = Desert.Wall + 3 }, Sphinx.Mouth);
        yawn.Object.LocalScale = new Vector3(0.01f);
        yawn.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        Sounds.Victory.Play();
        yield return Say(Sounds.Sphinx_Awake);
        yawn.ScaleTo(0, 0.3f).Eased(Ease.InBack);
        Sounds.FinalTouch.Play();
        Particles.Burst(ParticleKind.Confetti, Desert.Stone);
        yield return cat.JumpTo(
            wall.ToWorld(new Vector3(Sphinx.Top + new Vector2(3.4f, -0.75f), 0)).AsVector2(),
            2.6f,
            0.9f
        );
        cat.Play("cheer");
        yield return Wait.Seconds(2.6f);
    }

    void PopUp(Sprite picture, Vector2 place, int side)
    {
        var part = new SpriteRenderer(picture) { Order = Desert.Wall + 3, FlipX = side < 0 };
        wall.Put("Part", part, place with { X = side * place.X }).Object.LocalScale = new Vector3(1, 0.01f, 1);
        part.ScaleTo(Vector2.One, 0.4f).Eased(Ease.OutBack);
    }
}
