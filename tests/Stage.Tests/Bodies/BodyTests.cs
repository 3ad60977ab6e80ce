namespace Corvanta.Stage.Tests;

public sealed class BodyTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Four_squares_stand_on_each_other_for_ten_minutes()
    {
        Block.Floor();
        var tower = Enumerable.Range(0, 4).Select(storey => Block.At(0, storey + 0.5f)).ToList();

        show.Play(1);
        var places = tower.ConvertAll(Place);
        show.Play(600);

        Assert.Equal(places, tower.ConvertAll(Place));
        Assert.All(places, (place, storey) => Assert.Equal(0, Vector2.Distance(new(0, storey + 0.5f), place), 0.05));
    }

    [Theory]
    [InlineData("nothing", -4.9f)]
    [InlineData("half gravity", -2.45f)]
    [InlineData("gravity upwards", 4.9f)]
    [InlineData("half pace", -1.23f)]
    [InlineData("drag", -3.7f)]
    [InlineData("frozen", 0)]
    [InlineData("game time at double speed", -19.6f)]
    public void It_falls_for_a_second_as_it_is_told(string told, float expected)
    {
        var ball = Block.At(0, 0, new CircleCollider());
        switch (told)
        {
            case "half gravity":
                ball.GravityScale = 0.5f;
                break;
            case "gravity upwards":
                Bodies.Gravity *= -1;
                break;
            case "half pace":
                Bodies.Pace = 0.5f;
                break;
            case "drag":
                ball.Drag = 1;
                break;
            case "frozen":
                ball.Frozen = BodyAxes.Y;
                break;
            case "game time at double speed":
                Clock.Scale = 2;
                break;
        }

        show.Play(1);

        Assert.Equal(expected, Place(ball).Y, 0.35);
    }

    [Fact]
    public void A_push_is_a_force_for_one_fixed_step()
    {
        var ball = Block.At(0, 0);
        (ball.GravityScale, ball.Mass) = (0, 2);

        ball.Push(new Vector2(0, 450));
        show.Play(1);

        Assert.Equal(4.5f, Place(ball).Y, 0.01);
        Assert.Equal(4.5f, ball.Velocity.Y, 0.01);
    }

    [Theory]
    [InlineData("nothing", 0.5f)]
    [InlineData("a trigger", -3)]
    [InlineData("ignored layers", -3)]
    [InlineData("no body below", -3)]
    [InlineData("switched off", -3)]
    [InlineData("taken away", -3)]
    public void What_lies_on_something_falls_as_soon_as_that_gives_way(string change, float expected)
    {
        var floor = Block.Floor();
        var block = Block.At(0, 0.5f);
        show.Play(3);
        Assert.Equal(0.5f, Place(block).Y, 0.03);

        switch (change)
        {
            case "a trigger":
                floor.Object.Need<Collider>().IsTrigger = true;
                break;
            case "ignored layers":
                block.Object.Layer = 8;
                Geometry.Ignore(0, 8);
                break;
            case "no body below":
                floor.Destroy();
                break;
            case "switched off":
                floor.Object.IsOn = false;
                break;
            case "taken away":
                floor.Object.Position = new Vector3(50, 0, 0);
                break;
        }
        show.Play(1);

        Assert.Equal(expected, Math.Max(-3, Place(block).Y), 0.03);
    }

    [Fact]
    public void A_moved_body_pushes_free_ones_and_flies_on_when_it_is_set_free()
    {
        Block.Floor();
        var (hand, block) = (Block.At(-4, 0.6f, "hand"), Block.At(0, 0.5f));
        hand.Kind = BodyKind.Moved;

        var push = hand.MoveXTo(1, 1).Eased(Ease.Linear);
        show.PlayUntil(() => push.IsOver);
        Assert.InRange(Place(block).X, 1.9f, 2.5f);

        hand.Kind = BodyKind.Free;
        show.Step(3);
        Assert.InRange(Place(hand).X, 1.1f, 1.3f);
    }

    [Fact]
    public void It_grows_into_its_new_shape_and_lands_where_code_puts_it()
    {
        Block.Floor();
        var block = Block.At(0, 0.5f);
        show.Play(2);

        block.Object.LocalScale = new Vector3(-2, 2, 1);
        show.Play(1);
        Assert.Equal(1, Place(block).Y, 0.03);

        block.Object.Need<BoxCollider>().Size = new Vector2(1, 2);
        block.Object.Position = new Vector3(7, 3, 0);
        show.Play(2);
        Assert.Equal(0, Vector2.Distance(new(7, 2), Place(block)), 0.03);
    }

    [Fact]
    public void A_dented_shape_catches_what_falls_into_the_dent()
    {
        var cup = new StageObject("cup").Add(
            new PolygonCollider(
                new(-2, -2),
                new(2, -2),
                new(2, 2),
                new(1, 2),
                new(1, -1),
                new(-1, -1),
                new(-1, 2),
                new(-2, 2)
            )
        );
        cup.Object.Add(new Body(BodyKind.Fixed));
        var ball = Block.At(0.2f, 4, new CircleCollider());

        show.Play(3);

        Assert.Equal(-0.5f, Place(ball).Y, 0.03);
    }

    [Fact]
    public void The_same_heap_falls_the_same_way_again()
    {
        Assert.Equal(Heap(), Heap());

        static List<Vector2> Heap()
        {
            using var show = new Rehearsal(seed: 5);
            Block.Floor();
            var blocks = Enumerable.Range(0, 30).Select(i => Block.At(Chance.Range(-1f, 1f), 2 + i)).ToList();
            show.Play(5);
            return blocks.ConvertAll(Place);
        }
    }

    static Vector2 Place(Body body) => body.Object.Position.AsVector2();
}
