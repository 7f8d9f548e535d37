namespace Drellix.Game.Net.Flows;

/// <summary>
/// One part of the start, which asks the game server if it can. It waits a moment for a connection and goes on without one, so
/// the game always starts. Its last signal names the part that comes next.
/// </summary>
public abstract class LoadingFlow(World world, SignalBus signalBus, NetworkMessageManager network, ServerSettings server) : IInitializable, IDisposable
{
    /// <summary>For which all flows together wait, from the opening of the scene.</summary>
    const float TimeOutInSeconds = 1;

    readonly float _deadline = world.Time.RealNow + TimeOutInSeconds;
    readonly CancellationTokenSource _cancellation = new();
    readonly LoadingSignal _loadingSignal = new();

    protected SignalBus SignalBus { get; } = signalBus;

    protected NetworkMessageManager Network { get; } = network;

    protected CancellationToken Token => _cancellation.Token;

    /// <summary>Where the bar stands when the flow begins.</summary>
    protected abstract float Callout { get; }

    protected abstract string WaitingText { get; }

    protected virtual string ConnectedText => "Proceeding...";

    public virtual void Initialize()
    {
    }

    public void StartFlow() => Start().Forget(this);

    public void Dispose()
    {
        _cancellation.Cancel();
        GC.SuppressFinalize(this);
    }

    /// <summary>Asks the server.</summary>
    protected abstract void Proceed();

    protected abstract void ProceedOffline();

    /// <param name="begins">The part of the start that comes next.</param>
    protected void FireLoadingSignal(float percent, string msg, StartStep begins = StartStep.None)
    {
        (_loadingSignal.Percent, _loadingSignal.Message, _loadingSignal.Begins) = (percent, msg, begins);
        SignalBus.Fire(_loadingSignal);
    }

    async Task Start()
    {
        try
        {
            await Delay.NextFrame(Token);
            if (Network.ConnectedToServer) Proceed();
            else await TryProceed();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // The bar would stand for ever; this opens a window.
            Log.Error(error, this);
            SignalBus.Fire<BlueprintIsDamagedSignal>();
        }
    }

    async Task TryProceed()
    {
        FireLoadingSignal(Callout + LoadingProgress.WAITING, WaitingText);
        if (server.HasServer && !await Delay.Until(() => Network.Connected, _deadline - world.Time.RealNow, Token)) Log.Info("Offline timeout...");
        Work();
    }

    void Work()
    {
        if (Network.Connected)
        {
            FireLoadingSignal(Callout + LoadingProgress.CONNECTED, ConnectedText);
            Proceed();
        }
        else ProceedOffline();
    }
}
