/*
 * Offers the weapon mods that match the gun of the vehicle in slot 0, one per button, and starts a
 * battle with the one clicked. OnStarted wires the buttons first and then fills the list they
 * index. A click begins a trial in the local store before it touches the player's record, then
 * fits the mod, sets the level and loads the battle scene.
 */
namespace Drellix.Game.DevTools.Panels;

/// <summary>Fits a weapon mod to the first vehicle and drives it into the first level. Nothing of that run is saved.</summary>
public sealed class DemoWmTest : Component
{
    const string Where = "dev_tools", Battle = "Level_0";

    [Setting] Button[] _mods = [];
    [Setting("What is fitted now.")] Label _fitted;

    [Inject] readonly UserRecordManager _player;
    [Inject] readonly PlayerVehicleBlueprint _vehicles;
    [Inject] readonly WeaponModBlueprint _table;
    [Inject] readonly GameClientTracker _tracker;
    [Inject] readonly ILocalDataServices _store;

    WeaponModRecord[] _fitting = [];

    protected override void OnStarted()
    {
        for (int i = 0; i < _mods.Length; i++)
        {
            // The handler needs its own copy, since i has reached _mods.Length by the time of a
            // click. _fitting is read at the click, so it may be filled after the wiring.
            int button = i;
            _mods[i].OnClick.Add(() => Try(_fitting[button]));
        }
        ShowMods();
    }

    static string NameOf(int mod) => LocalizationManager.GetTranslation($"mod_{mod}");

    /// <summary>Those that the gun of the first vehicle takes.</summary>
    void ShowMods()
    {
        var gun = _vehicles[_player.GetVehicleIDAtSlot(0)].DamageClass;
        // No more mods than buttons are taken, and buttons beyond the list are hidden below, so a
        // visible button has an entry at its index.
        _fitting = [.. _table.Values.Where(mod => mod.GunType == gun).Take(_mods.Length)];
        for (int i = 0; i < _mods.Length; i++)
        {
            _mods[i].Object.SetActive(i < _fitting.Length);
            if (i < _fitting.Length) _mods[i].Text = NameOf(_fitting[i].ID);
        }
        int fitted = _player.GetModMapIDAtSlot(0);
        _fitted.Text = _player.GetMods().Find(mod => mod.MapID == fitted) is { } now ? NameOf(now.ID) : "None";
    }

    void Try(WeaponModRecord mod)
    {
        // Checked before anything changes, so a refused try leaves the player's record as it was.
        if (SocketClient.IsSessionActive)
        {
            Log.Warning("The game server would keep the weapon mod. Try it out without one.");
            return;
        }
        // Has to precede the first change, so that adding and fitting the mod both fall within the
        // trial.
        _store.BeginTrial();
        // ID names the row in the table and MapID the piece the player owns. An owned piece is
        // reused, and one is added only if there is none.
        int owned = _player.GetMods().Find(each => each.ID == mod.ID)?.MapID ?? _player.AddModToInventory(mod.ID, 0, Where);
        _player.SetModMapIDAtSlot(owned, 0, -1);
        _player.SetModsConstrainToVehicle(_player.GetVehicleIDAtSlot(0), [owned]);
        _tracker.SetCurrentLevel(0, LevelDifficulty.Easy);
        World.Scenes.Load(Battle);
    }
}
