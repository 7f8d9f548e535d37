/*
 * Takes its whole behaviour from ARowSalvo and adds nothing to it.
 */
namespace Drellix.Game.Battle.Bosses;

public sealed class Boss95MissileShoot : ARowSalvo;
