using Sounds = Corvanta.Games.Toybox.ShapeBoxGame.ShapeBoxAudioDB;

namespace Corvanta.Games.Toybox.ShapeBoxGame;

// One bite, and whatever else is offered meanwhile.
public sealed partial class ShapeBox
{
    const int TapsThatAskForHelp = 4;

    bool isAsking;
    int boxTaps;

    Story Feed(Question question)
    {
        var wanted = gems.Find(gem => gem.Means == question.Wanted)!;
        var shape = wanted.Shape;
        (isAsking, boxTaps) = (true, 0);
        Sounds.HandPop.Play();
        box.Play("want");
        gems.ForEach(gem => gem.Brighten());
        yield return Ask(question.Wanted, Left(shape), Shimmer, () => ShowBite(wanted));
        isAsking = false;
        Right();

        Sounds.ShapeMoveTowardsBox.Play();
        yield return wanted.LeapInto(box);
        Sounds.Snapping.Play();
        wanted.Object.IsOn = false;
        box.Keep(shape);
        box.Play("munch");
        yield return Guide.Finishes();
        yield return Wait.All(FillMark(shape).Read(NameOf(shape)), Wait.Seconds(1.1f));
        yield return Burst(Sounds.Blast, shape);
        if (shape != shapes[^1])
            yield return Turn(() => box.Want(shape + 1));
    }

    // It flies to the box, and back: the child is to feed it.
    Beat ShowBite(Gem wanted) =>
        Hand.Tap(wanted, touched: Hand.Acts ? null : () => StartRoutine(wanted.FlyThereAndBack(box)));

    // It gets its name, too.
    Lettering FillMark(Shape shape)
    {
        var mark = marks[(int)shape];
        mark.Sprite = Nursery.Mark(shape, isFull: true);
        var tag = mark.Object.Put("Name", new Lettering(colours, 0.4f, new Vector2(1.4f, 0.4f)), Nursery.Tag(shape));
        tag.Order = 1;
        tag.Write(Gems.Name(shape), taught: "");
        tags.Add(tag);
        return tag;
    }

    // Nobody is asked for anything, or it did not fit before, which the child has heard: the gem only wobbles.
    void Touch(Gem gem)
    {
        Sounds.Tap.Play();
        if (isAsking && gem.IsDim)
            Miss(isTold: false);
        else if (isAsking && !Judge(gem))
            StartRoutine(Refuse(gem));
    }

    Story Refuse(Gem gem)
    {
        Sounds.ShapeMoveTowardsBox.Play();
        yield return gem.LeapInto(box);
        Sounds.Wrong.Play();
        box.Play("bump");
        yield return gem.BounceHome();
        Sounds.Popup.Play();
        if (isAsking)
            gem.Dim();
    }

    Routine Shimmer() => StartRoutine(Shimmering());

    Story Shimmering()
    {
        box.Play("want");
        foreach (var gem in gems.Where(gem => !gem.IsAway && !gem.IsDim).OrderBy(gem => gem.Object.Position.X))
        {
            Sounds.GemScaleUp.Play();
            gem.Pulse();
            yield return Wait.Seconds(0.3f);
        }
    }

    void Tickle()
    {
        Sounds.Tap.Play();
        if (isAsking && ++boxTaps % TapsThatAskForHelp == 0)
            Shimmer();
    }
}
