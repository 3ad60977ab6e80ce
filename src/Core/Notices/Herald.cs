using Corvanta.Bootstrap.AppFlow.Controller;
using Corvanta.Look.Widgets;
using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Core;

/// <summary>Shows the cards of <see cref="ParentNotices"/>, as soon as the curtain is open.</summary>
sealed class Herald : Component
{
    // A child at play may not be able to read, and must not be kept waiting for somebody who can.
    const float SecondsBeforeAChild = 15;

    static readonly string[] firstScreens =
    [
        Bootstrapper.SceneName,
        ForceUpdateController.SceneName,
        SignupLoginStateController.SceneName,
        ChildProfileSelectionStateController.SceneName,
    ];

    public static Template Template { get; } = new("ParentNotices", made => made.Add(new Herald()), Widget.Kit);

    static bool CanBeSeen => FrontCurtain.IsOpen || ParentNotices.Told.Contains(Trouble.CannotStart);

    protected override void OnCreated()
    {
        Object.Survive();
        StartRoutine(ShowAll());
    }

    Story ShowAll()
    {
        for (var shown = 0; ; shown++)
        {
            yield return Wait.Until(() => shown < ParentNotices.Told.Count && CanBeSeen);
            yield return Wait.For(Show(ParentNotices.Told[shown]));
        }
    }

    Story Show(Trouble trouble)
    {
        var card = NoticeCard.Show(trouble.Title, trouble.Advice);
        card.Object.SetParent(Object);
        card.Object.Need<Canvas>().SortingLayer = FrontCurtain.Layer;
        if (firstScreens.Any(Scenes.IsLoaded))
            yield return card.Answer;
        else
            yield return Wait.Any(card.Answer, Wait.RealSeconds(SecondsBeforeAChild));
        card.Close();
        yield return Wait.Until(() => card.IsDestroyed);
    }
}
