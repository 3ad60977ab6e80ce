using Corvanta.Look.Worlds;
using Corvanta.Origins.Tests.Children;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.WorldScreens;
using Corvanta.WorldScreens.Impl;

namespace Corvanta.Origins.Tests.Worlds;

public sealed class FactoidTests : ClassicTest
{
    static readonly FactoidControllerSettings settings = new();

    [Fact]
    public void Facts_come_in_their_order_with_each_grade_and_begin_anew_when_too_few_are_left()
    {
        var offers = new FactoidOffers("WorldCanada", settings);

        Assert.Equal([1, 2], OfferedAt(3));
        offers.SetFactoidStatus(1, true);
        Assert.Equal([1, 2], OfferedAt(3));
        Assert.Equal([2, 3], OfferedAt(4));
        Assert.Equal([2, 3], OfferedAt(24));
        for (var index = 1; index < settings.TotalFactoidCount; index++)
            offers.SetFactoidStatus(index, true);
        Assert.Equal([1, 2], OfferedAt(5));
        Assert.False(offers.GetFactoidStatus(1));

        List<int> OfferedAt(int grade)
        {
            offers.PrepareFor(grade);
            return offers.Current;
        }
    }

    [Fact]
    public void An_uncovered_fact_brings_zore_once_and_none_in_the_next_level()
    {
        LoadChild();
        Progression.SetStarted();
        Game.Open("WorldChina");
        Game.Show.PlayUntil(() => ModuleRegistry.Instance.GetModule<IWorldScreenController>().CanDisplayFactoid);
        var place = Find.All<FactoidObject>().Find(place => place.SelectedFactoidData != null)!;

        Assert.Equal((0, 2), Read());
        foreach (var game in (string[])["A", "B", "C", "D"])
            Progression.RecordActivity(ActivityProgressRecorder.MINIGAME_CLASS_NAME, game);
        Progression.EventCheck();
        Assert.Equal((1, 0), Read());

        (int Level, int Points) Read()
        {
            new Finger(Game.Show).Tap(place);
            Game.Show.PlayUntil(() => Find.First<FactoidPopupDialog>()!.Object.AllInChildren<Button>().Count > 0);
            Game.Show.Play(1);
            Find.First<FactoidPopupDialog>()!.Object.AllInChildren<Button>()[0].Clicked.Run(place);
            Game.Show.Play(2);
            Progression.EventCheck();
            return (Progression.CurrentLevel, Progression.CurrentPoints);
        }
    }

    [Theory]
    [InlineData("China")]
    [InlineData("Egypt")]
    [InlineData("SouthAfrica")]
    public void A_card_shows_in_words_and_in_its_own_picture_what_is_read(string world)
    {
        LoadChild();
        Progression.SetStarted();
        Game.Open($"World{world}");
        Game.Show.PlayUntil(() => ModuleRegistry.Instance.GetModule<IWorldScreenController>().CanDisplayFactoid);
        var place = Find.All<FactoidObject>().Last(place => place.SelectedFactoidData != null);

        new Finger(Game.Show).Tap(place);
        Game.Show.PlayUntil(() => Find.First<FactoidPopupDialog>()!.Object.AllInChildren<Button>().Count > 0);

        var card = Find.First<FactoidPopupDialog>()!.Object.Child("Card")!;
        var text = card.Child("Text")!.Need<TextRenderer>().Text;
        var fact = SoundTable.Named($"Factoids.{world}").Entries.Single(fact => fact.Text == text);
        Assert.EndsWith($": {text}", Game.Show.Lines.Last(line => line.Text.Contains(" s Narrator: ")).Text);
        Assert.Contains(
            fact.Picture == "#" ? "emblem" : fact.Picture!.TrimStart('@'),
            card.Child("Picture")!.Need<SpriteRenderer>().Sprite!.Name
        );
    }

    [Fact]
    public void Each_fact_has_words_and_a_picture()
    {
        var places = WorldList.All().ToLookup(world => world.Scene);
        var missing =
            from world in GameConstantsTrainer.COUNTRY_ORDER.Skip(1).SkipLast(1)
            let facts = SoundTable.Named($"Factoids.{world}").Entries
            from index in Enumerable.Range(1, settings.TotalFactoidCount)
            let picture = facts[index - 1].Picture ?? "-"
            where
                facts[index - 1] is not { Text.Length: > 0, Takes: [{ Address: not null }, ..] }
                || !(
                    picture[0] == '@'
                        ? IsThere(world, picture[1..])
                        : picture == "#"
                            || (FactDrawings.Find(picture) ?? (object?)WordMedia.PictureOf(picture)) != null
                )
            select $"{world} {index}: {picture}";
        Assert.Empty(missing);

        bool IsThere(string world, string thing) =>
            places.Any(place => place.Any(scene => scene.Items.Any(item => item.Name == thing && item.Kind == 't')));
    }
}
