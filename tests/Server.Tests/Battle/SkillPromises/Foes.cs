/*
 * Names enemies for the tests, which pass them to Sparring or to a Wave and compare them with the
 * UnitName of a target, so the spelling must match the game's data exactly.
 */
namespace VEM.Server.Tests;

/// <summary>The names of the enemies that tests use.</summary>
static class Foes
{
    /// <summary>
    /// These are constants because InlineData accepts nothing that is computed at run time.
    /// </summary>
    public const string Jelly = "しずくゼリー";
    public const string Crab = "タルヤドカリ";
    public const string Cat = "かげふみネコ";
    public const string Mushroom = "ドクタケぼうや";
    public const string Bee = "シビレバチ";
    public const string Butterfly = "まどわしチョウ";
    public const string Lily = "ハミングリリー";
    public const string Blowfish = "トゲトゲフグ";
    public const string Jellyfish = "ビリビリクラゲ";
    public const string Shell = "しんじゅひめ貝";
    public const string Penguin = "こおりペンギン";
    public const string Ghost = "ゆうれい船員";
    public const string Salamander = "ひだねトカゲ";
    public const string Armour = "からっぽよろい";
    public const string Anvil = "かなとこゴーレム";
    public const string Book = "かみつき魔導書";
    public const string Mirror = "みずかがみの精";
    public const string Mimic = "はらぺこミミック";
    public const string King = "ほしのみ大王ゼリー";
    public const string Whale = "夜くじら ノクターナ";
}
