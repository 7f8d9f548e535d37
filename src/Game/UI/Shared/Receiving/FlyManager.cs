namespace Drellix.Game.UI.Shared;

/// <summary>Lets small icons fly from a reward to the counter or tab that it belongs to.</summary>
public sealed class FlyManager : Singleton<FlyManager>
{
    const int UsualAmount = 10;

    [Setting("Makes the icons.")] ResourceFlyManager? _flyManager;
    [Setting("Icons of energy, coins and cash.", Names = "Icon")] string[] _iconSprite = [];
    [Setting("Counters of energy, coins and cash.")] UIRect[] _currencyBars = [];
    [Setting("Where all items go.")] UIRect? _garageTrans;
    [Setting("Where staff go.")] UIRect? _baseTrans;

    [Inject] readonly ResourceIconSO _iconSo;

    public ResourceFlyManager? ResourceFlyManager => _flyManager;

    /// <summary>Their counter, while a screen shows it.</summary>
    public UIRect? AchievementPoints { get; set; }

    /// <param name="startPos">On the canvas.</param>
    /// <param name="amount">More of it lets more icons fly.</param>
    public void ShowFlyToMeter(Currency currency, Vector3 startPos, int amount = UsualAmount)
    {
        if ((int)currency >= _iconSprite.Length) return;
        Fly(amount, startPos, _currencyBars[(int)currency], _iconSprite[(int)currency]);
        AudioManager.Play2DSfx(currency == Currency.Energy ? "ui_claim_energy" : "ui_claim_coin");
    }

    /// <inheritdoc cref="ShowFlyToMeter(Currency, Vector3, int)"/>
    public void ShowFlyToMeter(ResourceRecord resourceRecord, Vector3 startPos, int amount = UsualAmount)
    {
        Fly(amount, startPos, GetResourceBar(resourceRecord.Type), _iconSo.GetResourceIcon(resourceRecord));
        AudioManager.Play2DSfx("ui_claim_coin");
    }

    /// <summary>None in a scene that does not show it.</summary>
    public UIRect? GetResourceBar(ResourceType type) => type switch
    {
        ResourceType.Energy => BarOf(Currency.Energy),
        ResourceType.Coin => BarOf(Currency.Coin),
        ResourceType.Cash => BarOf(Currency.Cash),
        ResourceType.AchievementPoint when AchievementPoints.IsAlive() => AchievementPoints,
        ResourceType.Staff or ResourceType.AchievementPoint => _baseTrans,
        _ => _garageTrans,
    };

    UIRect? BarOf(Currency currency) => _currencyBars.ElementAtOrDefault((int)currency);

    void Fly(int amount, Vector3 from, UIRect? to, string? icon)
    {
        if (to is not null && _flyManager is not null) _flyManager.SpawnFlyResource(amount, from, to, icon);
    }
}
