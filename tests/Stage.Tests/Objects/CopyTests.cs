namespace Corvanta.Stage.Tests;

public sealed class CopyTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void A_copy_has_all_below_it_and_starts_where_its_creator_puts_it()
    {
        var toy = new StageObject("toy", new StageObject("shelf")) { Tag = "Toy", LocalPosition = new(1, 2, 0) };
        var startedAt = new List<Vector3>();
        toy.Add(new Probe { WhenStarted = it => startedAt.Add(it.Object.Position) });
        toy.Put("word", new TextRenderer("cat", 1), new Vector2(0, 1)).Text = "dog";
        toy.Put("secret", new Probe()).Object.IsOn = false;
        show.Step();

        var copy = toy.Copy();
        copy.Position = new Vector3(5, 5, 0);
        show.Step();

        Assert.Equal(("shelf/toy(Clone)", "Toy"), (copy.Path, copy.Tag));
        Assert.Equal([new(1, 2, 0), new(5, 5, 0)], startedAt);
        Assert.Equal("dog", copy.Child("word")!.Need<TextRenderer>().Text);
        Assert.Equal(new Vector3(5, 6, 0), copy.Child("word")!.Position);
        Assert.False(copy.Child("secret")!.IsOn);
        toy.Destroy();
        show.Step();
        Assert.True(copy.IsActive && !copy.Child("word")!.IsDestroyed);
    }

    [Fact]
    public void Its_animator_goes_on_from_the_same_moment_and_moves_the_copy_alone()
    {
        var open = new KeyedClip("Open").Part("Leaf").X((0, 0), (1, 10, Ease.Linear));
        var door = new StageObject("door");
        var leaf = new StageObject("Leaf", door);
        var animator = door.Add(new Animator(new StateChart().State("Shut").On("Knock", to: "Open").State(open)));
        animator.Fire("Knock");
        show.Play(0.5f);

        var copy = door.Copy();
        animator.Enabled = false;
        show.Play(0.25f);

        Assert.Equal(5, leaf.LocalPosition.X, 1);
        Assert.Equal(7.5f, copy.Child("Leaf")!.LocalPosition.X, 1);
        Assert.Equal("Open", copy.Need<Animator>().StateName);
    }

    [Fact]
    public void Its_timeline_plays_on_and_leads_the_copy()
    {
        var fall = new KeyedClip("Fall").Y((0, 0), (2, -20, Ease.Linear));
        var tree = new StageObject("tree");
        var nut = new StageObject("nut", tree);
        var player = tree.Add(
            new TimelinePlayer(new Timeline("Autumn") { new AnimationTrack("Nut", nut) { { 0, fall } } })
        );
        player.Play();
        show.Play(1);

        var copy = tree.Copy();
        player.Stop();
        nut.LocalPosition = default;
        show.Play(0.5f);

        Assert.Equal(0, nut.LocalPosition.Y);
        Assert.Equal(-15, copy.Child("nut")!.LocalPosition.Y, 0);
        show.PlayUntil(() => !copy.Need<TimelinePlayer>().IsPlaying, atMost: 1);
    }

    [Fact]
    public void What_was_said_of_the_original_holds_for_the_copy()
    {
        var bell = Card.At("bell", -4);
        var rung = new List<StageObject>();
        bell.Add(new Tappable { Tapped = { () => rung.Add(bell) } });
        show.Step();
        var copy = bell.Copy();
        copy.Position = new Vector3(4, 0, 0);
        show.Step();

        new Finger(show).Tap(copy);
        new Finger(show).Tap(bell);

        Assert.Equal([copy, bell], rung);
    }

    [Fact]
    public void One_that_is_copied_in_the_hand_leaves_the_copy_lying()
    {
        var apple = Card.At("apple");
        var held = apple.Add(new Draggable());
        var finger = new Finger(show);
        show.Step();
        finger.Press(apple);

        var copy = apple.Copy();
        finger.MoveTo(Aim.World(3, 2));
        finger.Release();

        Assert.Equal(Vector3.Zero, copy.Position);
        Assert.False(copy.Need<Draggable>().IsHeld);
        Assert.Equal(0, copy.Need<Card>().Order);
    }

    [Fact]
    public void A_falling_body_and_its_copy_fall_each_by_themselves()
    {
        var ball = new StageObject("ball");
        ball.Add(new CircleCollider(0.4f));
        ball.Add(new Body(BodyKind.Free));
        show.Play(0.2f);

        var copy = ball.Copy();
        copy.Position = new Vector3(5, 3, 0);
        ball.Need<Body>().Kind = BodyKind.Fixed;
        var rest = ball.Position;
        show.Play(0.5f);

        Assert.Equal(rest, ball.Position);
        Assert.Equal(5, copy.Position.X, 2);
        Assert.True(copy.Position.Y < 2);
    }
}
