/*
 * Applies damage, healing, shields and buffs to one chosen TrialBody and prints its health, stats
 * and running buffs. The actions go through Chosen, so Choose decides whom they reach, while
 * ChangeBuff moves a separate index through the buff table. OnFrame reads the numbers back on a
 * timer instead of after each action, so a change shows at the next look.
 */
using System.Text;

namespace Drellix.Game.DevTools.CombatTrial;

/// <summary>Hits, heals and changes whoever is chosen, and shows what the rules make of it.</summary>
public sealed class CombatPanel : Component
{
    /// <summary>Seconds between two looks at the numbers.</summary>
    const float Pause = 0.1f;

    [Setting("Whom it can choose; the squad is the first.")] TrialBody[] _bodies = [];
    [Setting("One for each body.")] Toggle[] _tabs = [];
    [Setting("Stands below the chosen one.")] SceneObject _mark;
    [Setting] Bar _health;
    [Setting] Label _healthText, _healthShare;
    [Setting] Label _stats;
    [Setting] Label _buffs;
    [Setting] Label _buffName;

    [Inject] readonly BuffBlueprints _buffTable;

    readonly StringBuilder _text = new();
    int _chosen, _buff;
    float _wait;

    TrialBody Chosen => _bodies[_chosen];

    BuffRecord Buff => _buffTable.GetAt(_buff).Value;

    public void Choose(int body)
    {
        _chosen = body;
        for (int i = 0; i < _tabs.Length; i++) _tabs[i].Show(i == body);
        // Makes the next frame refresh at once, or the numbers of the previous body would stay for
        // up to 0.1 seconds.
        _wait = 0;
    }

    public void Hit(float damage) => Hit(damage, DamageType.Normal);

    public void HitCritically(float damage) => Hit(damage, DamageType.Critical);

    /// <param name="percent">Of the full health.</param>
    public void Heal(float percent) => Chosen.Combat.TakeHeal(new HealInfo(0, percent, 0));

    public void Shield(float percent) => Chosen.Shield(percent);

    /// <summary>
    /// Takes the same path as a normal hit, with a billion points of damage.
    /// </summary>
    public void Kill() => Hit(1e9f);

    public void Revive() => Chosen.Revive();

    /// <summary>The squad casts it.</summary>
    public void AddBuff(int id) => Chosen.Buffs.AddBuff(id, _bodies[0].Buffs, Chosen.Buffs);

    /// <summary>Turns the pages of the table.</summary>
    public void ChangeBuff(int step)
    {
        // Adding Count keeps a step back from going negative: with 40 buffs, page 0 and step -1
        // give 39. This holds for steps down to -Count.
        _buff = (_buff + step + _buffTable.Count) % _buffTable.Count;
        _buffName.Text = $"{Buff.ID}  {Buff.BuffName}";
    }

    public void AddChosenBuff() => AddBuff(Buff.ID);

    public void EndBuffs() => Chosen.Buffs.ForceEndBuffs();

    protected override void OnStarted()
    {
        // A step of 0 writes the first buff's name without turning a page.
        ChangeBuff(0);
        Choose(0);
    }

    protected override void OnFrame()
    {
        if ((_wait -= World.Time.Delta) > 0) return;
        _wait = Pause;
        ShowNumbers();
        _mark.Transform.Position = Chosen.Place;
    }

    void Hit(float damage, DamageType type) =>
        Chosen.Combat.TakeDamage(new DamageInfo(damage, 0, WMGunType.Kinetic, Chosen.Attacker, type, positionContact: Chosen.Place));

    void ShowNumbers()
    {
        // Keeps the bar and the text at zero when a hit takes more than was left.
        float health = MathF.Max(0, Chosen.Health);
        _health.Value = health / Chosen.MaxHealth;
        _healthText.Text = $"{health:0} / {Chosen.MaxHealth:0}";
        _healthShare.Text = $"{_health.Value * 100:0} %";
        _stats.Text = Chosen.Stats;
        _text.Clear();
        foreach (var buff in Chosen.Buffs.Buffs)
            if (!buff.IsEnded) _text.Append($"{buff.BuffRecord.BuffName} x{buff.StackCount}  {buff.TimeRemaining:0.0} s\n");
        _buffs.Text = _text.Length == 0 ? "No buffs" : _text.ToString();
    }
}
