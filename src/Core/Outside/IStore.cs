namespace Corvanta.Core;

/// <summary>The store from which the game came.</summary>
public interface IStore
{
    /// <summary>Whether this machine can show the game's page.</summary>
    bool HasPage { get; }

    /// <summary>Shows the game's page, for an update or a rating.</summary>
    void OpenPage();

    /// <summary>Lets the store ask for a review inside the game. False if it cannot, as on every desktop.</summary>
    Task<bool> AskForReview();
}

sealed class StoreStandIn : IStore
{
    const string Name = "Store";

    public bool HasPage => GameSettings.Current.StorePage.StartsWith("http");

    public void OpenPage()
    {
        var page = GameSettings.Current.StorePage;
        Outside.Note(Name, $"page {page}");
        if (HasPage)
            Device.OpenLink(page);
    }

    public Task<bool> AskForReview()
    {
        Outside.Note(Name, "there is none to ask for a review");
        return Task.FromResult(false);
    }
}
