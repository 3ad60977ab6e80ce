using System.Net;

namespace Corvanta.Core.Tests;

public sealed class ConnectionTests : IDisposable
{
    const string Primary = "http://localhost/primary";
    const string Alternative = "http://localhost/alternative";

    readonly Rehearsal show = new();
    readonly Postbox post = new();
    readonly InternetManager manager = new();
    readonly List<string> resumed = [];

    public ConnectionTests()
    {
        GameSettings.Current = new() { Probe = Primary, AlternativeProbe = Alternative };
        new StageObject("Internet").Add(manager);
    }

    static InternetConnectionPopup? Popup =>
        Find.Named("CanvasInternetConnectionPopup(Clone)")?.Get<InternetConnectionPopup>();

    public void Dispose()
    {
        show.Dispose();
        post.Dispose();
    }

    [Fact]
    public void The_page_that_answered_first_is_the_only_one_asked_again_and_not_during_a_pause()
    {
        post.Status = page => page == Alternative ? HttpStatusCode.OK : HttpStatusCode.Forbidden;
        show.Play(11);
        Assert.Equal((true, "nonGoogleCountries"), (manager.IsConnected, Settings.GetText("UserCountryCode")));

        // Trouble of its own is no reason to tell a family that it is offline.
        post.Status = _ => HttpStatusCode.InternalServerError;
        show.Play(10);
        Assert.True(manager.IsConnected);

        post.Status = page => page == Primary ? HttpStatusCode.OK : HttpStatusCode.Forbidden;
        show.Play(10);
        Clock.Scale = 0;
        show.Play(30);

        Assert.False(manager.IsConnected);
        Assert.Equal(
            [Primary, Alternative, Alternative, Alternative, Alternative],
            post.Letters.Select(letter => letter.Address)
        );
    }

    [Fact]
    public void However_often_it_is_shown_and_hidden_the_newest_callback_runs_once_even_in_a_pause()
    {
        Clock.Scale = 0;
        Show("first");
        Show("second");
        show.Play(1);
        Show("third");
        show.Play(1);
        Assert.Single(Find.All<InternetConnectionPopup>());

        Press("Try again");
        manager.HideInternetConnectionPopup();
        show.Play(1);

        Assert.Equal(["third"], resumed);
        Assert.Empty(Find.All<InternetConnectionPopup>());
    }

    [Fact]
    public void Work_that_is_still_offline_brings_the_popup_back_and_closing_it_resumes_nothing()
    {
        manager.ShowInternetConnectionPopup(() => Show("again"));
        show.Play(1);
        Press("Try again");
        show.Play(1);

        Press("Close");
        show.Play(1);

        Assert.Equal((0, null, true), (resumed.Count, Popup, manager.INETRNET_POPUP_VISIBLE));
    }

    [Fact]
    public void A_popup_that_is_hidden_before_it_is_ready_never_comes()
    {
        Show("work");
        manager.HideInternetConnectionPopup();
        show.Play(1);

        Assert.Equal(("work", null), (Assert.Single(resumed), Popup));
    }

    [Fact]
    public void During_the_content_sync_the_popup_stays_until_a_probe_has_succeeded()
    {
        post.Status = _ => HttpStatusCode.ServiceUnavailable;
        _ = new StageObject("SyncingUpdatingFolder(Clone)");
        Show("sync");
        show.Play(1);
        post.Status = _ => HttpStatusCode.OK;

        Press("Try again");
        Assert.Empty(resumed);
        show.Play(0.5f);
        Press("Try again");

        Assert.Equal(["sync"], resumed);
    }

    void Show(string work) => manager.ShowInternetConnectionPopup(() => resumed.Add(work));

    void Press(string button)
    {
        new Finger(show).Tap(Popup!.Object.Child($"Flat/{button}")!);
        show.Step(5);
    }
}
