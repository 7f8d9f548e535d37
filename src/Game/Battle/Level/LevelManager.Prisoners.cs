namespace Drellix.Game.Battle.Level;

// A prison counts once, however many come out of it. Those after the first can be flown home.

public sealed partial class LevelManager
{
    readonly List<int> _rescuedPOWs = [], _signedPOWs = [];

    /// <summary>Prisons that were opened.</summary>
    public int TotalRescuedPOWs => _signedPOWs.Count;

    /// <summary>Who goes home and not with the squad.</summary>
    public int FlownPOWs { get; private set; }

    /// <summary>Those who came out after the first of their prison and were not flown home yet.</summary>
    public int GetNonValidatedPOWs => _rescuedPOWs.Count - _signedPOWs.Count - FlownPOWs;

    public void RescuePOW(int prisonID, Vector3 position)
    {
        _rescuedPOWs.Add(prisonID);
        _signal.Fire<GotPOWSignal>();
        ValidatePOWs();
        _signal.Fire(new RescueStarUXSignal { SpawnStarPositions = [position] });
    }

    public void ValidatePOWs()
    {
        int before = _signedPOWs.Count;
        foreach (int prison in _rescuedPOWs)
            if (!_signedPOWs.Contains(prison)) _signedPOWs.Add(prison);
        if (_signedPOWs.Count > before) _signal.Fire<RescuedPOWSignal>();
    }

    /// <returns>How many go on board.</returns>
    public int FlyOutPOWs()
    {
        int waiting = GetNonValidatedPOWs;
        FlownPOWs += waiting;
        return waiting;
    }

    void NumberPrisons()
    {
        var prisons = GetAllSpecificConstructs<EnemyPrison>();
        for (int i = 0; i < prisons.Count; i++) prisons[i].SetID(i);
        if (prisons.Count > 0) _signal.Fire<PrisonsAheadSignal>();
    }
}

/// <summary>The battle has begun, and there are prisons in this level.</summary>
public sealed class PrisonsAheadSignal;

/// <summary>A prisoner came out.</summary>
public sealed class GotPOWSignal;

/// <summary>One more prison counts as opened.</summary>
public sealed class RescuedPOWSignal;

/// <summary>Stars fly from prisoners to their counter.</summary>
public sealed class RescueStarUXSignal
{
    public Vector3[] SpawnStarPositions = [];
}
