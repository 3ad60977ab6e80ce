/*
 * Plays what follows the carving. FinishRow counts the row's blocks, replaces them with a piece of
 * the sphinx and lowers the wall for the next row. WakeSphinx adds the missing parts to the whole
 * wall, lets her speak, and waits until Tickle has raised the shared counter far enough; then
 * Sneeze runs. Sphinx places are measured on the wall, so On must turn them into world places for
 * whatever does not hang there.
 */
using Sounds = Corvanta.Games.Codes.Pyramid.EPAudioDB;

namespace Corvanta.Games.Codes.Pyramid;

// Finished rows are counted once, turn over, and show a piece of somebody.
public sealed partial class PyramidGame
{
    const int TicklesBeforeSneeze = 3;

    static readonly Vector2 wholeWall = Screen.Spot(780, 985);

    int tickles;

    /// <summary>
    /// The row counts from zero. With five rows, row 3 announces the last challenge, and row 4
    /// stops after its picture, with no announcement and no move of the wall.
    /// </summary>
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
        // Starts as flat as the blocks ended, so that both halves look like one turn.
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
        // Lay puts each row one RowHeight higher on the wall; lowering the wall by as much keeps
        // the building place still on the screen.
        yield return wall.MoveBy(new Vector2(0, -RowHeight), 0.8f).Eased(Ease.InOutSine);
    }

    Story WakeSphinx()
    {
        Sounds.BGM.FadeOut(1);
        Sounds.ZoomOut.Play();
        yield return wall.MoveTo(wholeWall, 1.2f).Eased(Ease.InOutSine);
        // Hung above its place first, then dropped. Its order is below that of the eyes and mouth.
        var tip = wall.Put("Tip", new SpriteRenderer(Sphinx.Tip) { Order = Desert.Wall + 2 }, Sphinx.Top + above);
        yield return tip.Object.MoveYTo(Sphinx.Top.Y, 0.7f, local: true).Eased(Ease.InQuad);
        Sounds.BlockLockIn.Play();
        wall.Shake(new Vector2(0.08f), 0.6f);
        Particles.Burst(ParticleKind.Dust with { Burst = 40 }, On(Sphinx.Top));
        yield return Wait.Seconds(0.8f);

        Sounds.CatPopUp.Play();
        foreach (var side in (int[])[-1, 1])
            PopUp(Sphinx.Ear, Sphinx.Ears, side);
        yield return Wait.Seconds(0.6f);
        Sounds.HintAppear.Play();
        List<SpriteRenderer> eyes = [PopUp(Sphinx.Eye, Sphinx.Eyes, -1), PopUp(Sphinx.Eye, Sphinx.Eyes, 1)];
        // The iris must be a child of the eye, because it measures the finger's distance from its
        // parent.
        eyes.ForEach(eye => eye.Object.Put("Iris", new Iris()));
        yield return Wait.Seconds(0.8f);
        var mouth = wall.Put("Mouth", new SpriteRenderer(Sphinx.Yawn) { Order = Desert.Wall + 3 }, Sphinx.Mouth);
        mouth.Object.LocalScale = new Vector3(0.01f);
        yield return mouth.ScaleTo(1, 0.6f).Eased(Ease.OutBack);
        yield return Wait.For(Speak(mouth, Sounds.Sphinx_Awake));
        // Who begins before she has finished has understood.
        tickles = 0;
        yield return Wait.For(Speak(mouth, Sounds.Sphinx_Paws));
        paws.ForEach(paw => paw.Role = CueRole.Wanted);
        // Two paws, and three tickles: whoever stops in between is told once more.
        Routine? asking = null;
        // The repeated request is kept so that it can be stopped when the tickling is done; it
        // stays null if nobody had to be told again.
        NameTask(() => asking = StartRoutine(Speak(mouth, Sounds.Sphinx_Paws)));
        yield return Offer(Wait.Until(() => tickles >= TicklesBeforeSneeze), () => Hand.Tap(paws[1]));
        asking?.Stop();
        FallSilent();
        paws.ForEach(paw => paw.Role = CueRole.Toy);
        yield return Wait.For(Sneeze(tip, mouth, eyes));
        yield return Wait.For(Speak(mouth, Sounds.Sphinx_Done));
        yield return Encore.IsOver([.. paws]);
    }

    // With her hat, and with whoever sits in the way.
    Story Sneeze(SpriteRenderer tip, SpriteRenderer mouth, List<SpriteRenderer> eyes)
    {
        // Time from the start of the sound to the outburst. Wall and mouth both take this long,
        // and the wait on the wall holds back the dust and the flying hat.
        const float drawingBreath = 1.37f;
        Sounds.Sphinx_Sneeze.Play();
        eyes.ForEach(eye => eye.ScaleYTo(0.12f, 0.5f));
        mouth.ScaleTo(0.8f, drawingBreath);
        yield return wall.ScaleTo(new Vector2(0.97f, 1.04f), drawingBreath).Eased(Ease.InOutSine);
        wall.ScaleTo(Vector2.One, 0.5f).Eased(Ease.OutBack);
        wall.Shake(new Vector2(0.14f), 0.6f);
        Particles.Burst(ParticleKind.Dust with { Burst = 60 }, On(Sphinx.Mouth));
        mouth.ScaleTo(1.3f, 0.1f);
        // Not waited for: turn, shrinking and jump all take 1.5 seconds, so the hat lands upright
        // after two full turns, just as it reaches its final size.
        tip.TurnBy(-720, 1.5f);
        tip.ScaleTo(0.42f, 1.5f);
        tip.Order = Desert.People + 1;
        cat.Play("stretch");
        // The cat needs 1.1 seconds and the hat 1.5, so the cat is already seated when the hat
        // comes down 3.15 above the seat.
        cat.JumpTo(On(Sphinx.Seat), 3, 1.1f);
        yield return tip.JumpTo(On(Sphinx.Seat) + new Vector2(0, 3.15f), 4, 1.5f);
        mouth.ScaleTo(0.01f, 0.3f);
        eyes.ForEach(eye => eye.ScaleYTo(1, 0.4f).Eased(Ease.OutBack));
        Sounds.FinalTouch.Play();
        Sounds.Victory.Play();
        Particles.Burst(ParticleKind.Confetti, Desert.Stone);
        cat.Play("cheer");
        yield return Wait.Seconds(1.5f);
    }

    Story Speak(SpriteRenderer mouth, Sounds words)
    {
        var talking = mouth.ScaleTo(0.45f, 0.18f).ThereAndBack().Forever();
        // The mouth would move forever. The finally ends that when the words are over, and also if
        // this story is disposed of halfway, when the closing below is not reached.
        try
        {
            yield return Say(words);
        }
        finally
        {
            talking.Kill();
        }
        yield return mouth.ScaleTo(0.01f, 0.2f);
    }

    void Tickle(SpriteRenderer paw)
    {
        // The helping hand taps once, and that counts as all three, so one demonstration ends the
        // wait in WakeSphinx. A child's tap counts one.
        tickles += DoneBy == Doer.Hand ? TicklesBeforeSneeze : 1;
        Sounds.Sphinx_Giggle.Play();
        paw.Punch(new Vector2(0, 0.35f), 0.5f, vibrato: 5);
    }

    Vector2 On(Vector2 place) => wall.ToWorld(new Vector3(place, 0)).AsVector2();

    /// <summary>
    /// The place is given for the right side; side -1 mirrors both x and picture. It returns at
    /// once while the part still grows, so a pair rises together.
    /// </summary>
    SpriteRenderer PopUp(Sprite picture, Vector2 place, int side)
    {
        var part = new SpriteRenderer(picture) { Order = Desert.Wall + 3, FlipX = side < 0 };
        wall.Put("Part", part, place with { X = side * place.X }).Object.LocalScale = new Vector3(1, 0.01f, 1);
        part.ScaleTo(Vector2.One, 0.4f).Eased(Ease.OutBack);
        return part;
    }
}
