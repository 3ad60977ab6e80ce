/*
 * Lets blocks meet in a played scene and checks what the listeners on them are told, and in which
 * order. A test hands one diary to the Feelers that it adds; they write into it as contacts begin,
 * last and end, and the test reads it when the show has played.
 */
namespace Corvanta.Stage.Tests;

public sealed class ContactTests : IDisposable
{
    readonly Rehearsal show = new();
    readonly List<string> diary = [];

    public void Dispose() => show.Dispose();

    [Fact]
    public void Both_sides_hear_of_a_contact_and_where_it_is()
    {
        Block.Floor().Object.Add(new Feeler(diary));
        var block = Block.At(3, 1, "block");
        block.Object.Add(new Feeler(diary));

        show.Play(1);
        block.Object.Position = new Vector3(3, 4, 0);
        show.Step(2);

        string[] told = ["floor met block at 3, 0", "block met floor at 3, 0", "floor with block", "block with floor"];
        // A stay can be noted many times, so Distinct keeps the first of each line, which still
        // shows the order.
        Assert.Equal([.. told, "floor left block", "block left floor"], diary.Distinct());
    }

    [Fact]
    public void What_bursts_at_a_touch_is_left_by_those_it_had_met()
    {
        Block.Floor();
        var bubble = Block.At(0, 0.5f, new CircleCollider(), "bubble").Object;
        bubble.Add(new Feeler(diary) { WhenEntered = _ => bubble.Destroy() });
        // The bubble is gone before this block comes down, so the block's first contact is the
        // floor.
        Block.At(0, 3, "block").Object.Add(new Feeler(diary) { NotesStays = false });

        show.Play(2);

        Assert.Equal(["bubble met floor at 0, 0", "block met floor at 0, 0"], diary);
    }

    sealed class Feeler(List<string> diary) : Component, IContactEntered, IContactStayed, IContactExited
    {
        public bool NotesStays { get; init; } = true;

        public Action<Contact>? WhenEntered { get; init; }

        public void OnContactEntered(Contact contact)
        {
            // Adding 0 turns a negative zero into a plain one: -0.2 rounds to -0, which would be
            // written as "-0".
            var (x, y) = (MathF.Round(contact.Point.X), MathF.Round(contact.Point.Y) + 0);
            diary.Add($"{Object.Name} met {contact.Other.Object.Name} at {x}, {y}");
            WhenEntered?.Invoke(contact);
        }

        public void OnContactStayed(Contact contact)
        {
            if (NotesStays)
                diary.Add($"{Object.Name} with {contact.Other.Object.Name}");
        }

        public void OnContactExited(Collider other) => diary.Add($"{Object.Name} left {other.Object.Name}");
    }
}
