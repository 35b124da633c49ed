global using System.Xml.Linq;
global using SkiaSharp;
global using VEM.ContentBuilding.Drawing;
global using VEM.ContentBuilding.Rig;
