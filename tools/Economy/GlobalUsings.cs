global using Drellix.Game.Battle.Combat;
global using Drellix.Game.Battle.Combat.Stats;
global using Drellix.Game.Battle.Level;
global using Drellix.Game.Definitions.Enemies;
global using Drellix.Game.Definitions.Equipment;
global using Drellix.Game.Definitions.Levels;
global using Drellix.Game.PlayerData;
