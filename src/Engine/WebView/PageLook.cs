using SkiaSharp;

namespace VEM.Engine;

/// <summary>How pages look. They bring no looks of their own.</summary>
static class PageLook
{
    public static readonly SKColor Ink = new(0x2b, 0x30, 0x66);
    public static readonly SKColor Body = new(0x34, 0x3a, 0x70);
    public static readonly SKColor Faint = new(0x5a, 0x62, 0x9a);
    public static readonly SKColor Link = new(0x1d, 0x5f, 0xd0);
    public static readonly SKColor Gold = new(0xe2, 0xa2, 0x44);
    public static readonly SKColor Accent = new(0xb0, 0x6a, 0x08);
    public static readonly SKColor Tint = new(0xe4, 0xe9, 0xfb);
    public static readonly SKColor Plate = new(0xff, 0xff, 0xff);
    public static readonly SKColor Touched = new(0xff, 0xee, 0xc2);
    public static readonly SKColor Edge = new(0xb4, 0xbe, 0xe4);

    public const float BodySize = 24;
    public const float LineHeight = 1.55f;

    /// <summary>The part that small print has of its text's size.</summary>
    public const float Small = 0.8f;
    public const float Indent = 34;
    public const float Gap = 14;

    public static (float Size, FontWeight Weight, SKColor Color) Of(PageTextKind kind) =>
        kind switch
        {
            PageTextKind.Heading1 => (34, FontWeight.Black, Ink),
            PageTextKind.Heading2 => (27, FontWeight.Black, Ink),
            PageTextKind.Heading3 => (25, FontWeight.Black, Accent),
            PageTextKind.Code => (21, FontWeight.Regular, Body),
            _ => (BodySize, FontWeight.Regular, Body),
        };
}
