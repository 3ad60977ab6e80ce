namespace Corvanta.Stage.Desktop;

/// <summary>A way to get a painter's frame into the window.</summary>
interface IEasel : IDisposable
{
    void Show(Painter painter, ScreenFit fit);
}
