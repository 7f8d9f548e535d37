/*
 * Carries the messages that garage screens, cells and windows send each other over the signal bus.
 * A sender fills the public fields and fires the object; receivers subscribe by its type, so the
 * class itself says what happened and the fields say to what. Classes without a body tell only
 * that something happened.
 */
namespace Drellix.Game.UI.Garage;

// Signals of vehicles, equipment, enhancement, tuning and skills.

public sealed class ChangeCarSignal
{
    public int idCar;
    public int currentSlot;
}

public sealed class ShowInfoCar
{
    public int idCar;
    public int slot;
}

public sealed class ChooseCarSignal
{
    public int id;
}

public sealed class ShowVisualCarSignal
{
    public int id;
}

public sealed class SwipePreview
{
    public float force;
}

public sealed class ChangeRotatePreviewState
{
    public bool isRotate;
    public bool reset;
}

public sealed class BackToGarage;

public sealed class RemoveCarPopupSignal;

public sealed class UnlockSlotSignal;

public sealed class EquipmentCarSignal
{
    public int slotCar;
    public ItemType itemType;
}

public sealed class BackToEquipmentPanel
{
    public int mapID;
    public bool reloadData;
}

public sealed class ChooseResourceLimitBreakSignal
{
    /// <summary>
    /// Below 0 takes the choice back, as the material window does when it closes without Yes. A
    /// field left unset is 0, which the receivers count as a choice.
    /// </summary>
    public int mapID;
    public ItemType type;
}

public sealed class EnhanceSuccessfulSignal;

public sealed class EvolveSignal
{
    public int newRank;
    public int loops;
    public float duration;
    public bool isAddStar;
}

public sealed class CheckEnhanceSignal;

public sealed class UpgradeEquipmentSignal;

public sealed class UpgradeModLevelSignal
{
    public int level;
}

public sealed class LockOptionSignal
{
    public int index;
    public bool isLock;
    public Action? cancelAction;
}

public sealed class ChooseNodeSignal
{
    /// <summary>
    /// Starts as null in spite of its type, so the sender has to set it.
    /// </summary>
    public TuningNode node = null!;
}

public sealed class RefreshTuningMapSignal;

public sealed class ClickSkillSignal
{
    public int id;
}

public sealed class ChangeEquipmentSignal
{
    public int mapID;
    public int id;
    public ItemType itemType;
}

public sealed class RemoveEquipmentSignal;

public sealed class ChooseEquipmentSignal
{
    public int mapID;
}
