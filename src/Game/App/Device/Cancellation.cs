namespace Drellix.Game.App.Device;

/// <summary>Ends delayed actions, again and again: after a cancel the next token is a fresh one.</summary>
public sealed class Cancellation
{
    CancellationTokenSource _cancellation;

    public Cancellation() => _cancellation = new();

    /// <param name="delay">Real time after which it cancels by itself.</param>
    public Cancellation(TimeSpan delay) => _cancellation = new(delay);

    public CancellationToken Token
    {
        get
        {
            if (_cancellation.IsCancellationRequested) _cancellation = new();
            return _cancellation.Token;
        }
    }

    public void Cancel()
    {
        if (_cancellation.IsCancellationRequested) return;
        _cancellation.Cancel();
        _cancellation.Dispose();
    }
}
