using Corvanta.Look.Widgets;

namespace Corvanta.Core;

/// <summary>A <see cref="NoticeCard"/> that stays until it is closed, or until its scene ends.</summary>
public sealed class GenericInfoPopup : Component, IGenericInfoPopup
{
    NoticeCard? card;

    public static Template Template { get; } =
        new(nameof(GenericInfoPopup), made => made.Add(new GenericInfoPopup()), Widget.Kit);

    public void Setup(string heading, string message, string buttonText, Action? callback)
    {
        card?.Close();
        card = NoticeCard.Show(heading, message, buttonText);
        card.Stays = true;
        card.Confirmed.Add(() => callback?.Invoke());
    }

    public void Close()
    {
        card?.Close();
        Object.Destroy();
    }
}
