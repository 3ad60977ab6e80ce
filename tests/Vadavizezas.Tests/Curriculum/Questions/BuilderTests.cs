namespace Corvanta.Vadavizezas.Tests.Curriculum;

public sealed class BuilderTests : IDisposable
{
    readonly QuestionBench bench = new();

    public void Dispose() => bench.Dispose();

    [Theory]
    [InlineData("Phoneme Blends", "c a t")]
    [InlineData("Growing Words", "c ca cat")]
    [InlineData("Blending", "c a t ca cat")]
    public void A_banana_is_cut_as_its_competency_asks(string competency, string pieces)
    {
        var game = GameWith("Banana", "Phoneme Blends", "cat");
        game.Competency = competency;

        var data = bench.Build(game).Data;

        Assert.Equal(pieces, string.Join(' ', data["List_List_Text"].List_List_Text!.Single()));
        Assert.Equal(pieces.Split().Length, data["List_List_Audio"].List_List_Audio!.Single().Count);
    }

    [Theory]
    [InlineData("Phonemeisolationend", "on", "..1")]
    [InlineData("Splittingphonemes", "on", "123")]
    [InlineData("Short Vowels", "on", ".1.")]
    [InlineData("Short Vowels", "nil", "...")]
    [InlineData("Whole Word Writing", "on", "")]
    public void The_skill_says_which_letters_stand_out(string skill, string colourCode, string expected)
    {
        var game = GameWith("Banana", "Phoneme Blends", "cat");
        (game.Skill, game.ColorCode) = (skill, GameCellData.Of(colourCode));

        var colours = bench.Build(game).Data["List_List_Color"].List_List_Color!.Single().SelectMany(word => word);

        var palette = CurriculumLoader.GetAllColors(game.Game);
        Assert.Equal(expected, string.Concat(colours.Select(colour => ".123"[palette.IndexOf(colour)])));
    }

    [Fact]
    public void A_plum_leaves_out_words_without_a_picture_and_its_row_as_it_was()
    {
        var game = GameWith("Plum", "Letter Sounds", "t");
        game.CurriculumUnits = GameCellData.Of("1(4)");
        var before = game.ToString();
        DataUtility.words.WordData.RemoveAll(row => row.Word is not ("tag" or "ten" or "top" or "tub"));
        DataUtility.words.WordData.Find(row => row.Word == "ten")!.Word = "tyn";

        var data = bench.Build(game).Data;

        var words = data["List_List_Text"].List_List_Text!.Single();
        Assert.Equal(["tag", "top", "tub"], words.Order());
        Assert.Equal(words, data["List_List_Image"].List_List_Image!.Single().Select(picture => picture.Name));
        Assert.Equal(before, game.ToString());
    }

    [Fact]
    public void The_picture_for_a_blend_is_of_a_word_in_which_it_is_heard()
    {
        var game = GameWith("Orange", "Letter Blends 1", "at");

        for (var round = 0; round < 10; round++)
        {
            var word = bench.Build(game).Data["List_Image"].List_Image!.Single().Name;
            Assert.True(
                DataUtility.words.WordData.Find(row => row.Word == word)!._2LetterBlends.OptionExists("at"),
                word
            );
        }
    }

    [Theory]
    [InlineData("Lemon", "1 2 3")]
    [InlineData("Pear", "1 2 3")]
    [InlineData("Durian", "2 3 4 5")]
    public void Numbers_bring_what_is_counted_aloud(string template, string order)
    {
        var game = GameWith("Lemon", "Counting Out", "3-3");
        (game.Template, game.NumberLimitMaths) = (template, GameCellData.Of("2-5"));

        var data = bench.Build(game).Data;

        Assert.Equal(["3"], data["List_Text"].List_Text);
        Assert.Equal(order, string.Join(' ', data["List_AudioOrder"].List_AudioOrder!));
        if (template == "Pear")
            Assert.NotEmpty(data["List_List_Image"].List_List_Image!.Single());
    }

    [Theory]
    [InlineData("Sight Words 1", "Sight Words")]
    [InlineData("Letter Sounds", "Phonemes")]
    public void A_is_said_as_a_word_or_as_a_sound(string competency, string folder)
    {
        var clip = bench.Build(GameWith("Apple", competency, "a")).Data["List_Audio"].List_Audio![0];

        Assert.Same(
            SoundClip.At($"CurriculumUS/Literacy/{folder}/{(folder == "Phonemes" ? "" : "Normal/")}a.ogg"),
            clip
        );
    }

    [Fact]
    public void What_cannot_be_built_fails_and_a_game_without_data_does_not()
    {
        Assert.Null(bench.Build(new() { Template = "GameOnly" }).Data);
        Assert.Throws<KeyNotFoundException>(() => bench.Build(new() { Template = "Turnip" }));
        Assert.Throws<InvalidOperationException>(() =>
            bench.Build(new() { Template = "Apple", Competency = "Juggling" })
        );
    }

    [Fact]
    public void Names_are_found_in_any_case_and_a_missing_one_keeps_its_place()
    {
        var loader = new ResourceLoader();
        bench.Show.Finish(loader.WaitForResources());

        var clips = loader.LoadAudio(
            "UK",
            ["CAT", "4,5", "zzz"],
            Mappings.Audio.NumbersNormal,
            Mappings.Audio.WholeWords
        );

        Assert.Equal(["cat", "4", "5", null], clips.Select(clip => clip?.Name));
        Assert.Null(loader.LoadSprites(["cat", "zzz"], Mappings.Images.Flashcards));
        Assert.Single(loader.LoadSpritesByFolder("Special/Shapes", ["star", "zzz"]));
    }

    static GameData GameWith(string template, string competency, string item)
    {
        var game = TrialLesson
            .All()
            .First(each =>
                each.Row.Template == template
                && each.Row.Competency == competency
                && (template != "Apple" || each.Row.Vocabulary != "yes")
            )
            .Prepare();
        (game.WordSet, game.LetterCase) = ([item], GameCellData.Of("L"));
        return game;
    }
}
