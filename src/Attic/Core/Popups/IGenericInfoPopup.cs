namespace Corvanta.Core;

/// <summary>A heading, a message and one button. The button only calls back: whoever opened the popup closes it.</summary>
public interface IGenericInfoPopup
{
    void Setup(string heading, string message, string buttonText, Action? callback);

    void Close();
}
