global using VEM.Network.Domain;
global using VEM.Rules.Battle;
global using static VEM.Rules.Battle.SkillType;
global using static VEM.Rules.Tests.Make;
global using Xunit;
// "Target" is also a skill type, so the enum is called Aim here.
global using Aim = VEM.Rules.Battle.Target;
global using Effect = VEM.Network.Domain.BattleStartSkillEffectEntity;
global using Skill = VEM.Network.Domain.BattleStartSkillDatumEntity;
global using Unit = VEM.Network.Domain.BattleStartUnitListEntity;
