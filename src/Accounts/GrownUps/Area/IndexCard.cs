namespace Corvanta.Accounts;

/// <summary>The pages of the grown-ups' area, each with its tab, and one line at their foot that says how things went.</summary>
sealed class IndexCard
{
    public const float Width = 1100;

    readonly List<(Panel Page, Image Ear)> pages = [];
    readonly Panel card;
    readonly TextRenderer status;

    public IndexCard(IPlaced wall)
    {
        var area = BackstageScenery.Page;
        card = wall.Put(
                "Card",
                new Panel(area.Width, area.Height),
                new ReadTogether(),
                Canvas.Spot(area.MidX, area.MidY)
            )
            .Panel();
        status = card.PutText("", new(Width, 120), new(0, -385));
        status.Colour = Colour.Plum;
    }

    /// <summary>The first one lies open.</summary>
    public Panel AddPage(string title)
    {
        var index = pages.Count;
        var at = new Vector2((index - 1) * BackstageScenery.EarWidth, BackstageScenery.Page.Height / 2);
        var ear = card.PutPicture("Ear", BackstageScenery.Ears[index], at: at);
        var size = new Vector2(BackstageScenery.EarWidth - 60, 90);
        var tab = card.PutPictureButton(
            title,
            BackstageScenery.Emblems[index],
            size,
            at + new Vector2(0, 52),
            radius: 24
        );
        tab.Face!.PutLabel(title, new(40, 0), size: 46);
        tab.Clicked.Add(() => Open(index));
        pages.Add((card.Object.Put(title, Panel.Whole()), ear));
        Open(0);
        return pages[index].Page;
    }

    public void Tell(string news)
    {
        status.Text = news;
        Tweens.Of(status.Object).Complete();
        status.PunchScale(.06f, .4f, vibrato: 4);
    }

    void Open(int chosen)
    {
        status.Text = "";
        foreach (var (index, (page, ear)) in pages.Index())
            (page.Object.IsOn, ear.Sprite) =
                index == chosen ? (true, BackstageScenery.OpenEar) : (false, BackstageScenery.Ears[index]);
    }
}
