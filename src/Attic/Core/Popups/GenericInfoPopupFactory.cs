namespace Corvanta.Core;

/// <summary>Makes information popups in the active scene. It is always on stage, for <c>Find.First</c>.</summary>
public sealed class GenericInfoPopupFactory(Template popup) : Component
{
    public IGenericInfoPopup CreateNewPopup(string heading, string message, string buttonText, Action? callback)
    {
        var made = popup.Copy().Need<IGenericInfoPopup>();
        made.Setup(heading, message, buttonText, callback);
        return made;
    }

    protected override void OnCreated() => Object.Survive();
}
