using Sounds = Corvanta.Games.Codes.Pyramid.EPAudioDB;

namespace Corvanta.Games.Codes.Pyramid;

// A row comes, is counted, and gets what it lacks.
public sealed partial class PyramidGame
{
    const int MissesBeforeModel = 2;

    const int ErasuresBeforeModel = 2;

    Block? missing;
    Block? foreseen;
    int taps;
    int erasures;

    // Each stone drops into its place.
    Story Lay(NumberRow row)
    {
        Guide.IsHeldBack = true;
        // Somebody here has seen that there is only one more.
        Guide.Note(Moment.Right);
        var width = Sphinx.Widths[row.Number - 1] / 120 / row.Blocks.Count;
        (missing, foreseen) = (null, null);
        blocks.Clear();
        foreach (var (i, data) in row.Blocks.Index())
        {
            var place = new Vector2((i - (row.Blocks.Count - 1) / 2f) * width, (row.Number - 1) * RowHeight);
            var block = wall.Put("Block", new Block(data, width), place + above);
            block.Asked += AskForNumber;
            blocks.Add(block);
            if (HasDone(DeedOf(block)))
                block.SetComplete();
            block.Object.MoveYTo(place.Y, 0.45f, local: true).Eased(Ease.InQuad).Then(() => Sounds.BlockLockIn.Play());
            yield return Wait.Seconds(0.16f);
        }
        yield return Wait.Seconds(0.5f);
    }

    string DeedOf(Block block) => $"{NameOf(AskedNow!)}, {block.Curriculum.Item.Text}";

    // Along the row, up to the first gap; or from there on, if the row begins with it. Who carves has heard enough.
    Story Count()
    {
        foreach (
            var block in blocks.SkipWhile(block => !block.IsComplete).TakeWhile(block => block.IsComplete).ToList()
        )
        {
            if (missing != null && stone.Carving.HasInk)
                yield break;
            block.Shine(true);
            yield return Tell(block.Curriculum.Item);
            block.Shine(false);
        }
    }

    Story Carve(Block block)
    {
        missing = block;
        foreseen = null;
        taps = 0;
        erasures = 0;
        Sounds.BlockAppear.Play();
        block.ShowSilhouette();
        stone.Take(block.Curriculum);
        Sounds.BlockSlideUp.Play();
        yield return stone.MoveTo(Desert.Stone, 0.7f).Eased(Ease.OutBack);
        Guide.IsHeldBack = false;
        stone.Carving.IsOpen = true;
        yield return Offer(
            Wait.Any(stone.Carving.Written(), Wait.Until(() => foreseen != null)),
            () => Wait.All(StartRoutine(stone.Carving.Pulse()), StartRoutine(Count())),
            () => StartRoutine(stone.Carving.WriteBy(Hand))
        );
        stone.Carving.IsOpen = false;
        using (InputController.Disabled)
            yield return Wait.For(SlotIn(foreseen ?? block));
    }

    // The number is read from the large stone, which shrinks into its place.
    Story SlotIn(Block block)
    {
        Hit();
        Note(DeedOf(block));
        if (blocks.TrueForAll(other => other == block || other.IsComplete))
            Right();
        Sounds.CarvedCorrect.Play();
        stone.Carving.Glow();
        if (!IsHelped)
        {
            Particles.Burst(ParticleKind.Stars, stone.Carving.Object.Position.AsVector2());
            cat.Play("cheer");
        }
        yield return Guide.Finishes();
        yield return Tell(block.Curriculum.Item);
        Sounds.BlockSlide.Play();
        yield return Wait.All(
            stone.MoveTo(block.Object.Position.AsVector2(), 0.5f).Eased(Ease.InQuad),
            stone.ScaleTo(0.3f, 0.5f).Eased(Ease.InQuad)
        );
        stone.Object.Position = new Vector3(Desert.Stone + above, 0);
        Sounds.BlockLockIn.Play();
        block.SetComplete();
        wall.Shake(new Vector2(0.05f), 0.3f);
    }

    // Who carves what belongs into another gap of the row has only begun there.
    void Doubt(string? carved)
    {
        foreseen = blocks.Find(block =>
            !block.IsComplete && block.Curriculum.Item.Text == carved && missing?.Curriculum.Rest == ""
        );
        if (foreseen == null)
            StartRoutine(stone.Carving.IsSlip ? stone.Carving.Wipe() : Help(carved));
    }

    // The child hears what it has carved. Then the row is counted; and only after that the number shines through.
    Story Help(string? carved)
    {
        Miss(isTold: false);
        var isFirst = MissesNow < MissesBeforeModel;
        using (InputController.Disabled)
        {
            Sounds.CarvedWrongShake.Play();
            stone.Shake(new Vector2(0.14f, 0), 0.6f);
            // What looks like a 1 may be meant as a 7.
            if (carved?.Contains('1') != true)
                yield return Tell(Curriculum.ClipOf(carved));
            yield return Wait.For(stone.Carving.Wipe());
            if (!isFirst)
            {
                Sounds.HintAppear.Play();
                stone.Carving.ShowModel(withDots: MissesNow > MissesBeforeModel);
            }
        }
        cat.Play("knead");
        yield return Say(isFirst ? Sounds.RowTapped : Sounds.CatScaffolding);
        if (isFirst)
            yield return Wait.For(Count());
    }

    // Who has wiped the stone twice may look at the number.
    void CountErasures()
    {
        if (++erasures < ErasuresBeforeModel)
            return;
        Sounds.HintAppear.Play();
        stone.Carving.ShowModel(withDots: false);
    }

    // Somebody taps where a number is missing.
    void AskForNumber()
    {
        if (!stone.Carving.IsOpen || missing == null || Ducking.IsAnyoneHeard())
            return;
        if (taps++ > 0)
            StartRoutine(stone.Carving.WriteBy(Hand));
        else
        {
            Say(Sounds.RowTapped);
            StartRoutine(stone.Carving.Pulse());
        }
    }
}
