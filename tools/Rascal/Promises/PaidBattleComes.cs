namespace Drellix.Rascal.Promises;

/// <summary>Energy and tickets bring one battle each.</summary>
sealed class PaidBattleComes : APromise
{
    /// <summary>What a level writes into the player's record when it takes its energy.</summary>
    const string Reason = "play_level";

    const int Missions = 3;

    readonly int[] _used = new int[Missions];
    UserData? _record;
    int _paid, _begun;

    public override void Begin(Career career)
    {
        // Who ends the program on the way to a battle has used what he has paid.
        _paid = _begun = 0;
        Array.Fill(_used, 0);
        career.Device.World.Scenes.Opened += scene =>
        {
            if (SceneDirector.IsGamingScene(scene.Name) && scene.Name is not (SceneNames.Try or SceneNames.TutorialLevel)) _begun++;
        };
    }

    public override void Listen(SignalBus signals) => signals.Subscribe<EnergyChangedSignal>(signal =>
    {
        if (signal.Where == Reason) _paid++;
    });

    public override string? Ask(Career career)
    {
        if (career.Device.IsLoading) return null;
        // One that comes from the server has tickets of its own.
        var record = career.Device.Get<UserRecord>().Data;
        bool isOther = record != _record;
        _record = record;
        for (int mission = 0; mission < Missions; mission++)
        {
            // Those that were bought and not used go with their day, and are no battle.
            int used = record.Mission.Missions[mission].UsedTickets;
            if (!isOther) _paid += Math.Max(0, used - _used[mission]);
            _used[mission] = used;
        }
        var (paid, begun) = (_paid, _begun);
        _paid = _begun = 0;
        // An ad or cash may buy a ticket that is used at once.
        return paid > begun ? $"{paid} battles were paid for, {begun} came" : null;
    }
}
