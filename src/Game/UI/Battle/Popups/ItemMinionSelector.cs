/*
 * Draws one offer by using the preset's enum values as indexes into lists of styles, icons,
 * colours and names. The lists must therefore follow the order of those enums, and a value past
 * the end of one throws. Wire connects the button to its owner, Show fills the card and can be
 * called again for another offer, and Choose plays the effect of being picked.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>One offer: who he is, how rare, and what he brings to the whole squad.</summary>
public sealed class ItemMinionSelector : Component
{
    [Setting] Button _selectBtn;
    [Setting] Panel _rankFrame;
    [Setting] Stars _rankStars;
    [Setting("By damage class.")] Image[] _minionIcons = [];
    [Setting] Image _atkTypeIcon, _iconBonus;
    [Setting] Label _tmpLevel, _tmpAtkType, _tmpBonusValue, _tmpBonusName;
    [Setting] Shine _selectingShiny;
    [Setting("By rarity.", Names = "Style")] string[] _cardStyles = [];
    [Setting("By rarity.", Names = "Style")] string[] _rankStyles = [];
    [Setting("By damage class.", Names = "Icon")] string[] _atkTypeIcons = [];
    [Setting("By damage class.")] Colour[] _atkTypeColors = [];
    [Setting("By bonus.", Names = "Icon")] string[] _bonusIcons = [];

    /// <summary>
    /// Translation keys, the first two by damage class and the last by bonus. They are fixed here,
    /// unlike the lists set from outside, so a new enum value needs an entry in both places.
    /// </summary>
    static readonly string[] _names = ["escort_kinetic", "escort_energy", "escort_crush"], _classes = ["damage_kinetic", "damage_energy", "damage_crush"],
        _bonuses = ["stat_attack_speed", "stat_damage", "stat_health"];

    public UIRect Rect => (UIRect)Transform;

    public void Wire(Action onSelect) => _selectBtn.OnClick.Add(onSelect);

    /// <param name="bonus">Percent.</param>
    /// <param name="isNew">It took the place of another offer.</param>
    public void Show(MinionStatPreset preset, float bonus, bool isNew)
    {
        int type = (int)preset.GunType, rarity = (int)preset.RarityRank;
        _selectBtn.Style = _cardStyles[rarity];
        _rankFrame.Style = _rankStyles[rarity];
        // Rarity counts from 0, and the lowest still lights one star.
        _rankStars.Lit = rarity + 1;
        for (int i = 0; i < _minionIcons.Length; i++) _minionIcons[i].Object.SetActive(i == type);
        _atkTypeIcon.Icon = _atkTypeIcons[type];
        _iconBonus.Icon = _bonusIcons[(int)preset.BuffType];
        _tmpLevel.Text = LocalizationManager.GetTranslation(_names[type]);
        _tmpAtkType.Text = LocalizationManager.GetTranslation(_classes[type]);
        _tmpAtkType.Colour = _atkTypeColors[type];
        _tmpBonusValue.Text = "+" + Figures.Share(bonus, "0.#");
        _tmpBonusName.Text = LocalizationManager.GetTranslation(_bonuses[(int)preset.BuffType]);
        if (isNew) _selectingShiny.Restart();
    }

    public void Choose()
    {
        _selectingShiny.Restart();
        // The hidden icons jump too, but only the one that Show switched on is seen.
        foreach (var icon in _minionIcons) icon.Rect.PunchScale(new Vector3(0.25f), 0.5f, vibrato: 3).On(Clock.Real);
    }
}
