namespace Corvanta.LoadingScreens;

/// <summary>Tells a waiting child what is going on behind the stage: another piece of news every few seconds.</summary>
public sealed class CogsScreenMessageHandler(TextRenderer _cogsText) : Component
{
    const float _messageChangeDuration = 5;

    static readonly SoundTable _messages = SoundTable.Named($"{nameof(CogsScreenMessageHandler)}.{nameof(_messages)}");

    readonly SoundSource voice = new();

    protected override void OnCreated() => Object.Add(voice);

    protected override void OnFirstFrame() => StartRoutine(Tell());

    Story Tell()
    {
        while (true)
        {
            var message = Chance.Pick(_messages.Entries);
            _cogsText.Text = message.Text;
            voice.Play(message);
            yield return Wait.Seconds(_messageChangeDuration);
        }
    }
}
