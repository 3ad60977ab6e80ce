/*
 * Checks how built-in things are looked up by class and path, and how long a record made by a
 * static property lives. Each Rehearsal opened with the repertoire of this assembly is a theatre
 * of its own.
 */
namespace Corvanta.Stage.Tests;

public sealed class BuiltInTests
{
    [BuiltIn("Toys/Top")]
    static readonly Template top = new("Top", _ => { });

    static Repertoire Repertoire => Repertoire.Of(typeof(BuiltInTests).Assembly);

    [Fact]
    public void Things_are_found_by_class_and_path()
    {
        using var show = new Rehearsal(Repertoire);

        // The path "Toys/Top" also names a Spin; the class asked for tells the two apart.
        Assert.Same(top, BuiltIn.Need<Asset>("Toys/Top"));
        Assert.Null(BuiltIn.Find<Template>("Toys/Ball"));
        Assert.Equal(["Toys/Ball", "Toys/Top"], BuiltIn.All<Spin>("Toys/").Select(each => each.Path));
    }

    [Fact]
    public void A_record_is_shared_within_a_theatre_but_not_with_its_copy_or_the_next_theatre()
    {
        using (new Rehearsal(Repertoire))
        {
            BuiltIn.Need<Spin>("Toys/Top").Turns = 5;
            // The copy goes to 6 while the shared record stays at 5.
            BuiltIn.Copy(BuiltIn.Need<Spin>("Toys/Top")).Turns++;
            Assert.Equal(5, BuiltIn.Need<Spin>("Toys/Top").Turns);
        }
        using (new Rehearsal(Repertoire))
            Assert.Equal(3, BuiltIn.Need<Spin>("Toys/Top").Turns);
    }

    sealed class Spin
    {
        /// <summary>
        /// A new record comes from each call, so the second theatre starts from 3 again, not from
        /// 5.
        /// </summary>
        [BuiltIn("Toys/Top")]
        public static Spin OfTop => new() { Turns = 3 };

        [BuiltIn("Toys/Ball")]
        public static Spin OfBall => new();

        public int Turns { get; set; }
    }
}
