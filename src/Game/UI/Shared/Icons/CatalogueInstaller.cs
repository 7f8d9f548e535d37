/*
 * Registers catalogues in the container, so that they can be injected by type. Install makes one
 * binding for each type, and Bind turns it into a content lookup that runs when the container
 * calls it, not during Install. Catalogues of pieces, such as MetalAlloySO, are not bound here:
 * ResourceIconSO holds them as its own settings.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Offers the catalogues of pictures and names to every scene. Each is read when it is first needed.</summary>
public sealed class CatalogueInstaller : IInstaller
{
    public void Install(Container container)
    {
        Bind<ResourceIconSO>(container);
        Bind<VehicleSO>(container);
        Bind<WeaponSO>(container);
        Bind<DroneSO>(container);
        Bind<AttachmentSO>(container);
        Bind<WeaponModSO>(container);
        Bind<ItemBGSO>(container);
        Bind<NodeItemSO>(container);
        Bind<TuningKitSO>(container);
        Bind<PopUpResourceIconSO>(container);
        Bind<SpecialShopSO>(container);
        Bind<ClassIconSO>(container);
        Bind<SkillSO>(container);
        Bind<IconRollStatSO>(container);
        Bind<AbilitySO>(container);
        Bind<StatsAbilitySO>(container);
        Bind<BuffTypeSO>(container);
        Bind<GameBuffSO>(container);
        Bind<BoosterSO>(container);
        Bind<QuestIconSO>(container);
        Bind<AccountLevelIconSO>(container);
        Bind<VipSO>(container);
        Bind<AvatarPlayerSO>(container);
        Bind<EmojiSO>(container);
        Bind<AvatarSO>(container);
        Bind<NationSO>(container);
        Bind<GachaRankCoverSO>(container);
        Bind<StaffRankCoverSO>(container);
        Bind<FacilitySO>(container);
        Bind<SupplementSO>(container);
    }

    /// <summary>
    /// The name of the class is the key of the content, so the two must be renamed together. A
    /// lookup that yields null throws when the catalogue is asked for.
    /// </summary>
    static void Bind<T>(Container container) where T : class => container.BindMethod(at =>
        at.World.Content.Get<T>(typeof(T).Name) ?? throw new KeyNotFoundException($"There is no catalogue {typeof(T).Name}."));
}
