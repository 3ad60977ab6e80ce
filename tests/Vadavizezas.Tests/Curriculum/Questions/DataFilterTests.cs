namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class DataFilterTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Noises_are_named_after_their_clips() =>
        Assert.Equal(["bell", "rain"], Filter("KIWI", Clips("bell rain")).Standard.Select(item => item.Text));

    [Fact]
    public void The_last_colour_serves_for_the_remaining_letters()
    {
        var items = Filter("Apple", Texts("cat a"), null, new List<List<string>> { Texts("#1 #2") }).Standard;

        Assert.Equal("<color=#1>c</color><color=#2>a</color><color=#2>t</color>", items[0].ColoredText);
        Assert.Equal([true, false], items.Select(item => item.IsColored));
        Assert.Empty(show.Take(Severity.Warning));
    }

    [Theory]
    [InlineData("ship", "sh i p", "sh,i,p")]
    [InlineData("SHIP on", "sh o n", "sh o,n")]
    public void Olives_take_sounds_for_as_long_as_they_spell_them(string words, string sounds, string expected) =>
        Assert.Equal(expected, Pieces(Filter("Olives", Texts(words), null, null, Clips(sounds)).Standard));

    [Fact]
    public void Groups_are_as_long_as_their_longest_list_and_are_dealt_out_in_turn()
    {
        List<List<string>> texts = [Texts("a b"), Texts("c d e")];
        List<List<SoundClip>> clips = [Clips("1 2"), Clips("3 4 5 6")];

        var (standard, _, list) = Filter("Plum", Texts("x y"), null, null, texts, clips);

        Assert.Equal(6, list.Count);
        Assert.Equal("a,b c,d,e", Pieces(standard));
        Assert.Equal(["3", "4", "5"], standard[1].Phonemes.Select(piece => piece.Audio!.Name));
    }

    [Fact]
    public void A_sound_without_a_clip_ends_the_spelling_but_not_the_delivery()
    {
        var items = Filter("Olives", Texts("at"), null, null, new List<SoundClip> { Clips("a")[0], null! }).Standard;

        Assert.Equal("a", Pieces(items));
        Assert.Contains("Phoneme data could not be processed", show.Take(Severity.Warning).Single());
    }

    [Fact]
    public void An_unknown_template_gives_nothing_and_says_so()
    {
        Assert.Empty(Filter("Turnip", Texts("cat")).Standard);
        Assert.Contains("Unable to process template [Turnip]", show.Take(Severity.Warning).Single());
    }

    static (List<Item> Standard, List<Item> Sub, List<Item> List) Filter(string template, params object?[] lists)
    {
        var data = lists.Select((list, place) => new Dynamic(list, $"{place}")).ToDictionary(list => list.method);
        return StandardDataFilter.Instance.ProcessCurriculumData<Item>(
            new() { Template = template },
            [.. data.Keys],
            data
        );
    }

    static List<string> Texts(string words) => [.. words.Split()];

    static List<SoundClip> Clips(string names) => Texts(names).ConvertAll(name => new SoundClip(name, [0f], 8000));

    static string Pieces(List<Item> items) =>
        string.Join(' ', items.Select(item => string.Join(',', item.Phonemes.Select(piece => piece.Text))));
}
