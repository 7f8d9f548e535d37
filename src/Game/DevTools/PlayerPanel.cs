/*
 * Changes the player's record through its managers and shows what comes of it. Starting collects
 * the resource and slot cells below the panel's object, subscribes to the change signals and holds
 * back the first display until the blueprint tables are filled. From then on a timer reads the
 * managers again several times a second, so the methods that change something need not redraw the
 * labels themselves. What they change depends on the cell whose button is on at the moment of the
 * call. The signals feed a short list of news beside that.
 */
namespace Drellix.Game.DevTools;

/// <summary>
/// Shows the player's record and changes it through its managers, so that every rule can be seen working: amounts, slots,
/// levels, energy, days. It also lists what was told of each change. Open it with ./play --scene PlayerPanel.
/// </summary>
public sealed class PlayerPanel : Component
{
    const string Where = "player_panel";
    const int AllStars = 111, KeptNews = 8;

    /// <summary>Seconds between two looks at what changes by itself.</summary>
    const float Pause = 0.25f;

    [Setting] readonly Label _clock;
    [Setting] readonly Label _account;
    [Setting] readonly Label _stars;
    [Setting] readonly Label _energy;
    [Setting] readonly Label _changes;
    [Setting("What the chosen resource is.")] readonly Label _chosen;
    [Setting("What was told last.")] readonly Label _news;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly TwoCopies _copies;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly BasementRecordManager _basement;
    [Inject] readonly EnergyUpdater _energyUpdater;
    [Inject] readonly GameDataManager _values;
    [Inject] readonly TimeUpdater _time;
    [Inject] readonly PlayerVehicleBlueprint _vehicles;
    [Inject] readonly PlayerDroneBlueprint _drones;
    [Inject] readonly PlayerAttachmentBlueprint _attachments;
    [Inject] readonly WeaponModBlueprint _mods;
    [Inject] readonly ResourceItemBlueprint _descriptions;

    /// <summary>
    /// The oldest line comes first. Tell is the only writer and keeps at most KeptNews lines.
    /// </summary>
    readonly Queue<string> _lines = [];
    /// <summary>
    /// Filled once at the start. Chosen falls back on the first entry, so the scene needs at least
    /// one resource cell.
    /// </summary>
    readonly List<ResourceCell> _resources = [];
    readonly List<SlotCell> _slots = [];

    protected override void OnStarted()
    {
        Object.GetAllBelow(_resources);
        Object.GetAllBelow(_slots);
        Hear();
        // The tables may already be filled, and then nothing has to be loaded. Otherwise Begin
        // waits for the signal, because Show reads the tables.
        if (_vehicles.Count > 0)
        {
            Begin();
            return;
        }
        // Subscribed before the request is fired, so that an answer given during Fire is heard
        // too.
        _signalBus.Subscribe<LoadBlueprintDataSucceededSignal>(Begin);
        _signalBus.Fire<LoadBlueprintDataSignal>();
    }

    public void Grant(int amount) => _player.AddResourceWithType(Chosen.Kind, 0, amount, 0, Where);

    public void Spend(int amount) => _player.MinusResourceWithType(Chosen.Kind, 0, amount, Where);

    /// <summary>
    /// The manager names the slot to unlock; the chosen slot cell plays no part here.
    /// </summary>
    public void UnlockSlot() => _player.UnlockSlot(_player.GetNotUnlockSlot());

    /// <summary>Puts the next vehicle of the table into the chosen slot, a new one if the player doesn't own it.</summary>
    public void ChangeVehicle()
    {
        if (!_player.IsSlotUnlocked(Slot)) return;
        // An empty slot gives a negative id, so -1 leads to vehicle 0 as the first candidate.
        int id = _player.GetVehicleIDAtSlot(Slot);
        // Goes round the table and passes over vehicles that stand in a slot. With 5 vehicles, 4
        // is followed by 0, and by 1 if 0 is in use. It ends only if some vehicle is in no slot,
        // and it counts on ids that run from 0 without gaps.
        do id = (id + 1) % _vehicles.Count;
        while (_player.GetSlotByVehicleMapID(id) >= 0);
        // Only a vehicle that is not owned is added, at its starting level; an owned one is not
        // added a second time.
        if (!_player.IsVehicleInInventory(id)) _player.AddVehicleToInventory(id, _vehicles[id].StartingLevel, Where);
        _player.SetVehicleMapIDAtSlot(id, Slot);
        // The drone, mod and attachments are looked up for the new vehicle, so this comes after it
        // was chosen. The two refreshes come last, when the slot is complete.
        _player.SetDroneMapIDAtSlot(_player.GetDroneMapIDConstrainOfVehicle(id), Slot);
        _player.SetModMapIDAtSlot(_player.GetModMapIDConstrainOfVehicle(id), Slot, -1);
        _player.SetAttachmentMapIDsAtSlot(_player.GetAttachmentMapIDsConstrainOfVehicle(id), Slot, -1);
        _player.RefreshConstrains();
        _player.RefreshSlots();
    }

    /// <summary>A drone, a mod and an attachment that there is room for.</summary>
    public void FitNewGear()
    {
        // Without a vehicle in the slot nothing is drawn, and nothing gets into the inventory
        // either.
        if (_player.GetVehicleIDAtSlot(Slot) < 0) return;
        _player.SetDroneMapIDAtSlot(_player.AddDroneToInventory(Draw(_drones.Count), 0, Where), Slot);
        _player.AddModMapIDAtSlot(_player.AddModToInventory(Draw(_mods.Count), 0, Where), Slot);
        // The attachment goes into the inventory first, because the checks need its map id. If
        // there is no room for it, or its type doesn't fit, it stays there unused.
        int attachment = _player.AddAttachmentToInventory(Draw(_attachments.Count), 0, Where);
        if (_player.CheckCapacityToAddAttachmentAtSlot(attachment, Slot) && _player.CheckSameTypeAttachmentAtSlot(attachment, Slot))
            _player.AddAttachmentMapIDAtSlot(attachment, Slot);
    }

    public void RaiseLevel() => _player.UpgradeVehicleByMapID(_player.GetVehicleMapIDAtSlot(Slot));

    public void EmptySlot() => _player.SetEmptySlot(Slot);

    public void WinLevel() => _player.CompleteLevel(_player.GetMaxReachedLevel(), LevelDifficulty.Easy, AllStars);

    /// <summary>As if he had learnt all that home would else lead him through after the levels that were won here.</summary>
    public void EndLessons()
    {
        // Goes through the enum itself, so a lesson that is added to it later is covered as well.
        foreach (var lesson in Enum.GetValues<TutorialIndex>()) _player.SetCompleteStep((int)lesson);
    }

    public void SkipHours(int hours) => _time.Skip(TimeSpan.FromHours(hours));

    public void Save()
    {
        _player.Save();
        Tell("Saved");
    }

    /// <summary>Starts anew with nothing.</summary>
    public void MakeNewPlayer()
    {
        _player.HardResetData();
        _basement.HardResetData();
        // Fired after both records are reset, so that listeners read the new state. The tables are
        // not loaded again, and Begin no longer listens once it has run.
        _signalBus.Fire<LoadBlueprintDataSucceededSignal>();
        Tell("A new player");
    }

    ResourceCell Chosen => _resources.Find(cell => cell.Button.Value) ?? _resources[0];

    /// <summary>
    /// Counted from 0. The first slot is meant when no cell's button is on.
    /// </summary>
    int Slot => _slots.Find(cell => cell.Button.Value)?.Slot ?? 0;

    void Begin()
    {
        // Begin must run once only: hearing the signal again, as after MakeNewPlayer, would start
        // a second timer.
        _signalBus.Unsubscribe<LoadBlueprintDataSucceededSignal>(Begin);
        Show();
        World.Streams.Interval(Pause, Clock.Real).Listen(this, _ => Show());
    }

    void Show()
    {
        var now = TimeUpdater.Now;
        _clock.Text = FormattableString.Invariant($"{now:d MMM yyyy  HH:mm:ss}");
        _account.Text = $"{_player.GetPlayerLevel()}";
        _stars.Text = $"{_player.GetCountLevelStars()} / {_player.GetMaxReachedLevel()}";
        long next = _energyUpdater.GetNextTimestampAddEnergy() - TimeUtils.GetCurrentTimestampInSeconds();
        // A timestamp of 0 means that no energy is on its way, and the amount is shown against the
        // capacity. Otherwise the time left is shown: 125 seconds become "+1 in 2:05".
        _energy.Text = _energyUpdater.GetNextTimestampAddEnergy() == 0
            ? $"{_player.GetEnergy()} / {_values.GetEnergyCapacity()}"
            : $"+1 in {next / 60}:{next % 60:00}";
        _changes.Text = $"{_copies.Recent}";
        _chosen.Text = $"{Chosen.Kind}: {_descriptions.GetDescription(Chosen.Kind)}";
        foreach (var cell in _resources) cell.Show(_player);
        foreach (var cell in _slots) cell.Show(_player, _vehicles);
    }

    void Hear()
    {
        _signalBus.Subscribe<CoinChangedSignal>(signal => TellAmount("Coin", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<CashChangedSignal>(signal => TellAmount("Cash", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<EnergyChangedSignal>(signal => TellAmount("Energy", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<SpecialResourceChangedSignal>(signal => TellAmount($"{signal.type}", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<FuelChangedSignal>(signal => TellAmount("Fuel", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<CMetalChangedSignal>(signal => TellAmount("Common metal", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<PMetalChangedSignal>(signal => TellAmount("Precious metal", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<RawFuelChangedSignal>(signal => TellAmount("Raw fuel", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<RawCMetalChangedSignal>(signal => TellAmount("Raw common metal", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<RawPMetalChangedSignal>(signal => TellAmount("Raw precious metal", signal.ValueChange, signal.Where));
        _signalBus.Subscribe<UpdateInventoryItemSignal>(signal => Tell($"{signal.Type} {signal.MapID}: {signal.Action}"));
        // Signals count slots and levels from 0, the news from 1: slot 0 is told as "Slot 1
        // changed".
        _signalBus.Subscribe<UpdateVehicleSlotSignal>(signal => Tell($"Slot {signal.Slot + 1} changed"));
        _signalBus.Subscribe<UpdateLevelNodeSignal>(signal => Tell($"Level {signal.IndexNode + 1} won"));
        _signalBus.Subscribe<DayChangedSignal>(() => Tell("A new day"));
    }

    /// <summary>
    /// Drops signals that changed nothing. The format puts a sign before gains too: 12 becomes
    /// "+12" and -5 stays "-5".
    /// </summary>
    void TellAmount(string name, float change, string? where)
    {
        if (change != 0) Tell($"{name} {change:+#;-#} ({where})");
    }

    void Tell(string line)
    {
        _lines.Enqueue(line);
        if (_lines.Count > KeptNews) _lines.Dequeue();
        _news.Text = string.Join('\n', _lines);
    }

    int Draw(int count) => World.Random.Range(0, count);
}
